import type { EventRecord } from './events';
import type { EventProbability, Outcome, OutcomeResult } from './odds';
import type { CouponRecord } from './people';

/** An outcome that somebody has chosen, whether or not it is still on offer. */
export interface Choice extends Outcome {
  eventId: number;
}

export interface BasketRecord {
  outcomes: {
    /** Of this entry: chosen again after its bet, the same outcome gets another. */
    id: string;
    status: 'CATEGORY_TRADING';
    outcomeCategoryId: number;
    /** Hundredths of the account's currency. */
    maxBet: number;
    probability: EventProbability;
    event: Omit<EventRecord, 'outcomesCount' | 'statistics' | 'probabilities'>;
  }[];
  /** Ids of events that can't stand in one bet. */
  dependentEventGroups: number[][];
  constraints: { betExpressMaxCoef: number };
  appliedCouponIds: string[];
}

export type BetType = 'ORDINAR' | 'EXPRESS' | 'SYSTEM';

export interface BetTerms {
  type: BetType;
  /** How many outcomes stand in each combination of a system; 0 for other bets. */
  systemSize: number;
  /** Hundredths of the account's currency. */
  stake: number;
  fromBonus: boolean;
}

export interface BetOrderItem extends BetTerms {
  /** An entry of the basket, or any outcome. `odd` is the one that the user has seen. */
  outcomes: ({ odd: number } & ({ entryId: string } | { choice: Choice }))[];
}

export interface BetOrder {
  items: readonly BetOrderItem[];
  /** Which odds may have changed meanwhile: none, none for the worse, or any. */
  saveAny: 'NEVER' | 'PARTLY' | 'ALWAYS';
}

export type BetRefusal =
  | 'CLIENT_BETS_BLOCK'
  | 'BETS_OUTCOMES_INEQUALITY'
  | 'BETS_SYSTEM_EXPRESS_LOWERING_BOUND'
  | 'BETS_HAVE_DEPENDENT_EVENTS'
  | 'BET_EVENT_UNDEFINED'
  | 'BET_SUSPENDED'
  | 'BET_CHANGED_COEFFICIENT'
  | 'BETS_AMOUNT_LESS_THAN_ALLOWED'
  | 'BETS_PAY_MAX_EXCEEDED'
  | 'BETS_INSUFFICIENT_BALANCE'
  | 'BETS_INSUFFICIENT_BONUS_BALANCE';

export interface BetLeg extends Choice {
  virtualMarketId: number;
  outcomeCategoryId: number;
  /** What it was taken at. */
  odd: number;
  /** Taken while the match was being played. */
  live: boolean;
  /** Nothing before the end of the match. */
  result?: OutcomeResult;
}

/** The house itself, and the games of other companies. */
export type GameVendor =
  'SPORTSBOOK' | 'BET_GAMES' | 'LIVE_GAMES' | 'SPORT_GAMES' | 'TURBO_GAMES' | 'TWAIN_SPORT';

export interface Bet extends BetTerms {
  id: string;
  /** The number that its owner knows it by. */
  number: number;
  accountId: string;
  vendor: GameVendor;
  /** "CANCELED" is a bet that the house called off, "RETURNED" one whose matches weren't played. */
  status: 'CURRENT' | 'WON' | 'LOST' | 'RETURNED' | 'CANCELED' | 'SOLD';
  /** Paid the stake. */
  coupon?: CouponRecord;
  /** Of all outcomes together; 0 for a system. */
  odd: number;
  /** What was paid for it. */
  amount: number;
  /** Milliseconds since 1970. */
  placedAt: number;
  /** None for other games. */
  legs: BetLeg[];
  /** The company behind the game doesn't even send an empty list of them. */
  untold?: boolean;
}
