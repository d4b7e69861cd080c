import { EventProbabilitiesCategoryStatus, EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import {
  flag,
  list,
  moment,
  number,
  oneOf,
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
import { competitor, type Event, event, eventTournament } from './events';
import { type EventProbability, eventProbability, type OutcomeParameter, outcomeParameter } from './odds';

/** Names an outcome without the basket. */
export interface OutcomeIdentifier {
  eventId: number;
  outcomeTypeId: number;
  parameters: OutcomeParameter[];
  live: boolean;
}

// What somebody has chosen stays in the slip, whatever of it can't be read.

const eventInPart = record({
  id: or(number, 0),
  /** Empty if it can't be read. */
  eventDate: or(moment, ''),
  live: or(flag, false),
  status: or(oneOf<EventStatus>(), EventStatus.Suspended),
  tournament: or(eventTournament, { id: 0, name: '', sportId: 0 }),
  competitors: or(list(competitor), []),
  homeCompetitorIds: optional(wholeList(number)),
  excluded: optional(flag),
  onlyOrdinar: optional(flag),
});

const probabilityInPart = record({
  eventId: or(number, 0),
  outcomeTypeId: or(number, 0),
  parameters: or(wholeList(outcomeParameter), []),
  odd: orDash,
});

const eventOfSlip: Reading<Event> = (value) => event(value) ?? eventInPart(value) ?? eventInPart({});

/** Nobody bets on an outcome that can't be told, or at an odd that can't be seen. */
const probabilityOfSlip: Reading<EventProbability> = (value) => {
  const whole = eventProbability(value);
  if (whole) return whole;
  const part = probabilityInPart(value) ?? probabilityInPart({});
  return part && { ...part, suspended: true, tradingStatus: EventProbabilityTradingStatus.Suspended };
};

export const basketOutcome = record({
  /** Of this place in the basket, not of the outcome. */
  id: text,
  event: eventOfSlip,
  probability: probabilityOfSlip,
  outcomeCategoryId: optional(orNull(number)),
  /** The largest stake, in hundredths of the currency. Without one there is no limit. */
  maxBet: or(roundNumber, Number.NaN),
  status: or(oneOf<EventProbabilitiesCategoryStatus>(), EventProbabilitiesCategoryStatus.Unknown),
});
export type BasketOutcome = TypeOf<typeof basketOutcome>;

export const basketConstraints = record({
  /** The cap of an accumulator's total odd. */
  betExpressMaxCoef: optional(roundNumber),
});
export type BasketConstraints = TypeOf<typeof basketConstraints>;

/** The bet slip as the server keeps it for one account. */
export const basket = record({
  outcomes: list(basketOutcome),
  /** Ids of events that can't stand in one accumulator or system. */
  dependentEventGroups: optional(orNull(list(list(number)))),
  constraints: optional(orNull(basketConstraints)),
  appliedCouponIds: optional(orNull(list(text))),
});
export type Basket = TypeOf<typeof basket>;
