import type { EventProbabilities } from '@/api/models/odds';
import { EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import { endedEventStatus } from '../../vocabulary/event-status';

// Responses and stream messages overtake each other. This module decides which odds are newer and whether users can bet
// on them. Lists use it for an event's main markets, the event's page uses it for all markets.

/** When the server sent odds. */
interface SentAt {
  /** The number of the request or message, from `nextSequence`. */
  sequence: number;
  /** The server's own time of the odds. Some servers don't send it. */
  timestamp?: number;
  /** By the device's clock. */
  arrivedAt: number;
}

export interface OddsAge {
  /** The last response. It had all markets of the record. */
  response?: SentAt;
  /** By market id: stream messages that have changed or removed a market since that response. */
  messages?: Record<number, SentAt>;
}

export interface OddsRecord extends OddsAge {
  odds?: EventProbabilities | null;
}

let sequences = 0;

/** Numbers requests and messages in their order. Times wouldn't do, because the device's clock may be set back. */
export const nextSequence = () => ++sequences;

const createSentAt = (sequence: number, odds?: EventProbabilities | null): SentAt => ({
  sequence,
  timestamp: odds?.timestamp,
  arrivedAt: Date.now(),
});

/** If a later request still brings an older timestamp after this time, the server's clock was set back. */
const LONGEST_DELAY_MS = 10_000;

const isOlder = (fresh: SentAt, stored?: SentAt) => {
  if (!stored) return false;
  const wasSentBefore = fresh.sequence < stored.sequence;
  if (fresh.timestamp === undefined || stored.timestamp === undefined) return wasSentBefore;
  const isRecent = fresh.arrivedAt - stored.arrivedAt < LONGEST_DELAY_MS;
  return fresh.timestamp < stored.timestamp && (isRecent || wasSentBefore);
};

/** Takes over the markets of a response, except those that a newer message has changed or removed. */
export const acceptResponse = (
  stored: OddsRecord,
  odds: EventProbabilities | null | undefined,
  sequence: number,
): OddsRecord => {
  const response = createSentAt(sequence, odds);
  if (isOlder(response, stored.response)) return stored;
  const newer = Object.entries(stored.messages ?? {}).filter(([, message]) => isOlder(response, message));
  if (newer.length === 0) return { odds, response };
  const messages = Object.fromEntries(newer);
  const isNewer = ({ marketId }: { marketId: number }) => marketId in messages;
  const others = odds?.markets.filter((market) => !isNewer(market)) ?? [];
  const kept = stored.odds?.markets.filter(isNewer) ?? [];
  const latest = odds ?? stored.odds;
  return { odds: latest && { ...latest, markets: [...others, ...kept] }, response, messages };
};

type MergeMarkets = (odds: {
  prevProbabilities?: EventProbabilities | null;
  newProbabilities: EventProbabilities;
}) => EventProbabilities['markets'];

/** Merges the markets of a stream message, except those of which newer odds are stored. */
export const acceptMessage = (
  stored: OddsRecord,
  message: EventProbabilities,
  mergeMarkets: MergeMarkets,
): OddsRecord => {
  const sentAt = createSentAt(nextSequence(), message);
  const markets = message.markets.filter(
    ({ marketId }) => !isOlder(sentAt, stored.messages?.[marketId] ?? stored.response),
  );
  if (markets.length === 0) return stored;
  const newProbabilities = { ...message, markets };
  return {
    ...stored,
    odds: { ...message, markets: mergeMarkets({ prevProbabilities: stored.odds, newProbabilities }) },
    messages: {
      ...stored.messages,
      ...Object.fromEntries(markets.map(({ marketId }) => [marketId, sentAt])),
    },
  };
};

/** The last request or message that found the event suspended. */
export type Suspension = Pick<SentAt, 'sequence' | 'arrivedAt'>;

export const updateSuspension = (
  known: Suspension | undefined,
  status: EventStatus | undefined,
  sequence: number,
): Suspension | undefined =>
  status === EventStatus.Suspended && sequence > (known?.sequence ?? 0)
    ? { sequence, arrivedAt: Date.now() }
    : known;

export const hasOdds = (odds?: EventProbabilities | null) =>
  odds?.markets.some(({ probabilities }) =>
    probabilities.some(({ tradingStatus }) => tradingStatus !== EventProbabilityTradingStatus.Settled),
  ) ?? false;

/** Whether users can bet on an event's odds, or why not. */
export type OddsState = 'open' | 'suspended' | 'empty' | 'ended';

/**
 * Odds from before a suspension stay suspended until a response brings new ones, because after a goal all odds change.
 * A stream message doesn't end this state, because it has only some of the markets.
 */
export const getOddsState = (
  status: EventStatus,
  { odds, response }: OddsRecord,
  suspension?: Suspension,
): OddsState => {
  if (endedEventStatus.includes(status)) return 'ended';
  const areFromBefore = !!suspension && (response?.sequence ?? 0) <= suspension.sequence;
  if (status === EventStatus.Suspended || areFromBefore) return 'suspended';
  return hasOdds(odds) ? 'open' : 'empty';
};
