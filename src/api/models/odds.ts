import { EventProbabilityTradingStatus, type ParameterType } from '@/core/wire';
import {
  decisive,
  flag,
  list,
  number,
  oneOf,
  optional,
  or,
  orNull,
  type Reading,
  record,
  sum,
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

const marketOf = (probability: Reading<EventProbability>) =>
  record({
    marketId: number,
    /** The market is no longer shown. */
    originalCategoryExcluded: optional(flag),
    probabilities: list(probability),
  });
export type EventProbabilityMarket = TypeOf<ReturnType<typeof marketOf>>;

const probabilitiesOf = (probability: Reading<EventProbability>) =>
  record({
    eventId: number,
    /** Changes whenever an odd or a trading status does. */
    version: number,
    timestamp: number,
    markets: list(marketOf(probability)),
  });

/** An event's odds. */
export const eventProbabilities = probabilitiesOf(eventProbability);
export type EventProbabilities = TypeOf<typeof eventProbabilities>;

const unreadableChange = record({
  eventId: or(number, 0),
  outcomeTypeId: number,
  parameters: decisive(wholeList(outcomeParameter)),
  odd: sum,
  virtualMarketId: optional(orNull(number)),
});

/** What a message doesn't name stays as it was. An odd that has changed and can't be read mustn't: nobody bets at it. */
const changedProbability: Reading<EventProbability> = (value) => {
  const whole = eventProbability(value);
  if (whole) return whole;
  const part = unreadableChange(value);
  return part && { ...part, suspended: true, tradingStatus: EventProbabilityTradingStatus.Suspended };
};

/** The odds of an event that have changed. */
export const changedProbabilities = probabilitiesOf(changedProbability);
