import { EventProbabilityTradingStatus, type ParameterType } from '@/core/wire';
import {
  decisive,
  flag,
  ifAbsent,
  list,
  moment,
  number,
  oneOf,
  opaque,
  optional,
  or,
  orDash,
  orNull,
  type Reading,
  record,
  roundNumber,
  type TypeOf,
  text,
  wholeList,
} from '../records';

/** What an outcome is about beyond its type: the line of a total, the player who scores. */
export const outcomeParameter = record({
  type: oneOf<ParameterType>(),
  /** A number, a range such as "0-15" or "31+", or an id, always as text. */
  value: ifAbsent(text, ''),
});
export type OutcomeParameter = TypeOf<typeof outcomeParameter>;

/** One outcome of an event with its odd. */
export const eventProbability = record({
  /** 0 if it isn't told: who draws the odd knows the event. */
  eventId: or(number, 0),
  outcomeTypeId: number,
  parameters: decisive(wholeList(outcomeParameter)),
  /** Decimal, such as 1.85. */
  odd: number,
  tradingStatus: or(oneOf<EventProbabilityTradingStatus>(), EventProbabilityTradingStatus.Suspended),
  suspended: optional(orNull(flag)),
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

/** Servers count in milliseconds or finer, or write a date. */
const pointInTime: Reading<number> = (value) => {
  const date = moment(value);
  return roundNumber(value) ?? (date === undefined ? undefined : Date.parse(date));
};

let unversioned = 0;

const probabilitiesOf = (probability: Reading<EventProbability>) =>
  record({
    eventId: optional(number),
    /** Changes whenever an odd or a trading status does. Odds without one count as changed each time. */
    version: (value) => opaque(value) || `unversioned ${++unversioned}`,
    /** Tells the older of two answers. */
    timestamp: optional(pointInTime),
    markets: list(marketOf(probability)),
  });

/** An event's odds. */
export const eventProbabilities = probabilitiesOf(eventProbability);
export type EventProbabilities = TypeOf<typeof eventProbabilities>;

const unreadableChange = record({
  eventId: or(number, 0),
  outcomeTypeId: number,
  parameters: decisive(wholeList(outcomeParameter)),
  odd: orDash,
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
