import type { EventRecord } from './events';
import type { Locale } from './names';
import type { EventProbability, Outcome, OutcomeResult } from './odds';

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

export interface Bet extends BetTerms {
  id: string;
  /** The number that its owner knows it by. */
  number: number;
  accountId: string;
  vendor: 'SPORTSBOOK';
  status: 'CURRENT' | 'WON' | 'LOST' | 'RETURNED';
  /** Of all outcomes together; 0 for a system. */
  odd: number;
  /** What was paid for it. */
  amount: number;
  /** Milliseconds since 1970. */
  placedAt: number;
  legs: BetLeg[];
}

/** Takes bets, and pays them when their matches are over. */
export interface Bookmaker {
  basket(accountId: string, locale: Locale): BasketRecord;
  /** False if the outcome isn't on offer. What is in the basket already keeps its entry. */
  choose(accountId: string, choice: Choice): boolean;
  /** Takes one entry out of the basket, or all. */
  drop(accountId: string, entryId?: string): void;
  /** Takes all items or none, and tells why not. */
  place(accountId: string, order: BetOrder): BetRefusal | undefined;
  /** The latest first. */
  bets(accountId: string): readonly Bet[];
}
