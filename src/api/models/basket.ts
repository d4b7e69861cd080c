import type { EventProbabilitiesCategoryStatus } from '@/core/wire';
import type { Event } from './events';
import type { EventProbability, OutcomeParameter } from './odds';

/** Names an outcome without the basket. */
export interface OutcomeIdentifier {
  eventId: number;
  outcomeTypeId: number;
  parameters: OutcomeParameter[];
  live: boolean;
}

export interface BasketOutcome {
  /** Of this place in the basket, not of the outcome. */
  id: string;
  event: Event;
  probability: EventProbability;
  outcomeCategoryId?: number | null;
  /** The largest stake, in hundredths of the currency. */
  maxBet: number;
  status: EventProbabilitiesCategoryStatus;
}

export interface BasketConstraints {
  /** The cap of an accumulator's total odd. */
  betExpressMaxCoef?: number;
}

/** The bet slip as the server keeps it for one account. */
export interface Basket {
  outcomes: BasketOutcome[];
  /** Ids of events that can't stand in one accumulator or system. */
  dependentEventGroups?: number[][] | null;
  constraints?: BasketConstraints | null;
  appliedCouponIds?: string[] | null;
}
