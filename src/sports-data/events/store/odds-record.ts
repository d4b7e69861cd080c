import type { EventProbabilities } from '@/api/models/odds';
import { EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import { endedEventStatus } from '../../vocabulary/event-status';

// Responses and stream messages can arrive in the wrong order. This module decides which odds are newer, and whether
// users can bet on them. It is used for event lists, which show the main markets, and for the page of an event, which
// shows all markets.

/** When odds were requested, changed and received. These values decide which of two odds are newer. */
interface OddsTime {
  /** The number of the request or message, from `nextSequence`. */
  sequence: number;
  /** When the odds last changed, by the server's clock. Some servers don't send this time. */
  timestamp?: number;
  /** When the odds arrived, by the device's clock. */
  arrivedAt: number;
}

export interface OddsAge {
  /** The times of the last response, which contained all markets. */
  response?: OddsTime;
  /** When single markets last changed, if that is newer than the last response. The keys are market ids. */
  marketTimes?: Record<number, OddsTime>;
}

export interface OddsRecord extends OddsAge {
  odds?: EventProbabilities | null;
}

let sequences = 0;

/**
 * Numbers requests and messages in the order in which they are sent or arrive. Times are less reliable, because the
 * device's clock may be set back.
 */
export const nextSequence = () => ++sequences;

const createOddsTime = (sequence: number, odds?: EventProbabilities | null): OddsTime => ({
  sequence,
  timestamp: odds?.timestamp,
  arrivedAt: Date.now(),
});

/**
 * Delayed odds arrive within this time. If odds that were requested later still have an older timestamp, the server's
 * clock was set back, so the app accepts them.
 */
const LONGEST_DELAY_MS = 10_000;

const isOlder = (fresh: OddsTime, stored?: OddsTime) => {
  if (!stored) return false;
  const wasSentBefore = fresh.sequence < stored.sequence;
  if (fresh.timestamp === undefined || stored.timestamp === undefined) return wasSentBefore;
  const isRecent = fresh.arrivedAt - stored.arrivedAt < LONGEST_DELAY_MS;
  return fresh.timestamp < stored.timestamp && (isRecent || wasSentBefore);
};

/** Stores the markets of a response, except markets that a newer stream message has changed or removed. */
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
 * Adds a response with all markets of an event to the odds that event lists show. The timestamp of the response tells
 * when any market last changed, even one that lists don't contain. Keep the timestamp for each market instead of the
 * whole response, because the app would otherwise ignore the next list as outdated.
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

/** Merges the markets of a stream message into the stored odds, except markets whose stored odds are newer. */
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

/** Returns the sequence number of the latest request or message that reported the event as suspended. */
export const updateSuspension = (
  previous: number | undefined,
  status: EventStatus | undefined,
  sequence: number,
) => (status === EventStatus.Suspended ? Math.max(previous ?? 0, sequence) : previous);

/** True if any outcome isn't settled yet. */
export const hasUnsettledOdds = (odds?: EventProbabilities | null) =>
  odds?.markets.some(({ probabilities }) =>
    probabilities.some(({ tradingStatus }) => tradingStatus !== EventProbabilityTradingStatus.Settled),
  ) ?? false;

/** Users can only bet on open odds. Empty means that the event has no odds at the moment. */
export type OddsState = 'open' | 'suspended' | 'empty' | 'ended';

/**
 * Returns whether users can bet on odds. After a suspension, the odds stay suspended until a response brings new ones,
 * because a goal changes all odds. A stream message isn't enough, because it contains only some of the markets.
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
