import type { EventProbabilities } from '@/api/models/odds';
import { EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import { endedEventStatus } from '../../vocabulary/event-status';

// Responses and live updates from the server can arrive in the wrong order. This module decides which odds are newer,
// and whether users can bet on them. It is used for event lists, which show the main markets, and for the page of an
// event, which shows all markets.

/** When odds were requested, changed and received. These values decide which of two odds are newer. */
interface OddsTime {
  /** The sequence number (from `nextSequence`) of the request or live update that brought the odds. */
  sequence: number;
  /** When the odds last changed, by the server's clock. Some servers don't send this time. */
  timestamp?: number;
  /** When the odds arrived, by the device's clock. */
  arrivedAt: number;
}

export interface OddsAge {
  /**
   * When the app last requested the event's odds and how old the odds in the response were. Live updates are recorded
   * in `marketTimes` instead.
   */
  response?: OddsTime;
  /**
   * When the odds of each market were requested, last changed and received, by market id. If a market is missing here,
   * the times in `response` apply to its odds.
   */
  marketTimes?: Record<number, OddsTime>;
}

export interface OddsRecord extends OddsAge {
  odds?: EventProbabilities | null;
}

let sequences = 0;

/**
 * Returns a higher number with each call. Requests for events and live updates get these numbers, so that the app
 * recognises outdated odds even if the device's clock is set back.
 */
export const nextSequence = () => ++sequences;

const createOddsTime = (sequence: number, odds?: EventProbabilities | null): OddsTime => ({
  sequence,
  timestamp: odds?.timestamp,
  arrivedAt: Date.now(),
});

/**
 * If odds have an older timestamp than the stored ones, but arrive less than this time after them, they are probably
 * delayed, so the app ignores them. If they arrive later, the server's clock was probably set back, so the app accepts
 * them.
 */
const LONGEST_DELAY_MS = 10_000;

const isOlder = (fresh: OddsTime, stored?: OddsTime) => {
  if (!stored) return false;
  const wasSentBefore = fresh.sequence < stored.sequence;
  if (fresh.timestamp === undefined || stored.timestamp === undefined) return wasSentBefore;
  const isRecent = fresh.arrivedAt - stored.arrivedAt < LONGEST_DELAY_MS;
  return fresh.timestamp < stored.timestamp && (isRecent || wasSentBefore);
};

/**
 * Stores the odds of an event that the app has requested. Ignores markets that a newer live update from the server has
 * changed or removed.
 */
export const acceptResponse = (
  stored: OddsRecord,
  odds: EventProbabilities | null | undefined,
  sequence: number,
): OddsRecord => {
  const response = createOddsTime(sequence, odds);
  if (isOlder(response, stored.response)) return stored;
  const newer = Object.entries(stored.marketTimes ?? {}).filter(([, time]) => isOlder(response, time));
  if (newer.length === 0) return { odds, response };
  const marketTimes = Object.fromEntries(newer);
  const isNewer = ({ marketId }: { marketId: number }) => marketId in marketTimes;
  const others = odds?.markets.filter((market) => !isNewer(market)) ?? [];
  const kept = stored.odds?.markets.filter(isNewer) ?? [];
  const latest = odds ?? stored.odds;
  return { odds: latest && { ...latest, markets: [...others, ...kept] }, response, marketTimes };
};

/**
 * Stores the odds from a response for a single event, which contains all its markets. Saves the time of their last
 * change for each market. With one time for the whole event, the app could take the odds in the next event list for
 * outdated, because the few markets in it may have changed earlier.
 */
export const acceptPageResponse: typeof acceptResponse = (stored, odds, sequence) => {
  const accepted = acceptResponse(stored, odds, sequence);
  const { response, marketTimes } = accepted;
  if (accepted === stored || !response) return stored;
  const times = odds?.markets.map(({ marketId }) => [marketId, response]) ?? [];
  return {
    ...accepted,
    response: { ...response, timestamp: undefined },
    marketTimes: { ...Object.fromEntries(times), ...marketTimes },
  };
};

type MergeMarkets = (odds: {
  prevProbabilities?: EventProbabilities | null;
  newProbabilities: EventProbabilities;
}) => EventProbabilities['markets'];

/** Merges the markets of a live update into the stored odds, except markets whose stored odds are newer. */
export const acceptMessage = (
  stored: OddsRecord,
  message: EventProbabilities,
  mergeMarkets: MergeMarkets,
): OddsRecord => {
  const time = createOddsTime(nextSequence(), message);
  const markets = message.markets.filter(
    ({ marketId }) => !isOlder(time, stored.marketTimes?.[marketId] ?? stored.response),
  );
  if (markets.length === 0) return stored;
  const newProbabilities = { ...message, markets };
  return {
    ...stored,
    odds: { ...message, markets: mergeMarkets({ prevProbabilities: stored.odds, newProbabilities }) },
    marketTimes: {
      ...stored.marketTimes,
      ...Object.fromEntries(markets.map(({ marketId }) => [marketId, time])),
    },
  };
};

/**
 * Returns the highest sequence number (from `nextSequence`) of all responses and live updates that reported the event
 * as suspended.
 */
export const updateSuspension = (
  previous: number | undefined,
  status: EventStatus | undefined,
  sequence: number,
) => (status === EventStatus.Suspended ? Math.max(previous ?? 0, sequence) : previous);

/** False if there are no odds, or if all bets on them have already been decided ("settled"). */
export const hasUnsettledOdds = (odds?: EventProbabilities | null) =>
  odds?.markets.some(({ probabilities }) =>
    probabilities.some(({ tradingStatus }) => tradingStatus !== EventProbabilityTradingStatus.Settled),
  ) ?? false;

/**
 * Users can only bet on odds that are "open". "suspended" means that betting is paused, for example after a goal,
 * "empty" that the event has no odds at the moment, and "ended" that the event is over.
 */
export type OddsState = 'open' | 'suspended' | 'empty' | 'ended';

/**
 * Returns whether users can bet on an event. If betting was paused, for example after a goal, it stays paused until the
 * app has loaded the event's odds again. Live updates aren't enough, because they contain only some of the odds.
 */
export const getOddsState = (
  status: EventStatus,
  { odds, response }: OddsRecord,
  suspension?: number,
): OddsState => {
  if (endedEventStatus.includes(status)) return 'ended';
  const areFromBefore = !!suspension && (response?.sequence ?? 0) <= suspension;
  if (status === EventStatus.Suspended || areFromBefore) return 'suspended';
  return hasUnsettledOdds(odds) ? 'open' : 'empty';
};
