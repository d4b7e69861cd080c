import type { EventProbabilityTradingStatus, ParameterType } from '@/core/wire';
import {
  decisive,
  flag,
  list,
  number,
  oneOf,
  optional,
  orNull,
  record,
  type TypeOf,
  text,
  wholeList,
} from '../records';

/** What an outcome is about beyond its type: the line of a total, the player who scores. */
export const outcomeParameter = record({
  type: oneOf<ParameterType>(),
  /** A number, a range such as "0-15" or "31+", or an id, always as text. */
  value: text,
});
export type OutcomeParameter = TypeOf<typeof outcomeParameter>;

/** One outcome of an event with its odd. */
export const eventProbability = record({
  eventId: number,
  outcomeTypeId: number,
  parameters: decisive(wholeList(outcomeParameter)),
  /** Decimal, such as 1.85. */
  odd: number,
  tradingStatus: oneOf<EventProbabilityTradingStatus>(),
  suspended: decisive(orNull(flag)),
  virtualMarketId: optional(orNull(number)),
});
export type EventProbability = TypeOf<typeof eventProbability>;

export const eventProbabilityMarket = record({
  marketId: number,
  /** The market is no longer shown. */
  originalCategoryExcluded: optional(flag),
  probabilities: list(eventProbability),
});
export type EventProbabilityMarket = TypeOf<typeof eventProbabilityMarket>;

/** An event's odds. */
export const eventProbabilities = record({
  eventId: number,
  /** Changes whenever an odd or a trading status does. */
  version: number,
  timestamp: number,
  markets: list(eventProbabilityMarket),
});
export type EventProbabilities = TypeOf<typeof eventProbabilities>;
