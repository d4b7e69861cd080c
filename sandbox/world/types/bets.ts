import type { EventRecord } from './events';
import type { EventProbability, Outcome, OutcomeResult } from './odds';
import type { CouponRecord } from './people';

/** An outcome that a user has chosen. It may no longer be on offer. */
export interface Choice extends Outcome {
  eventId: number;
}

export interface BasketRecord {
  outcomes: {
    /**
     * The id of the outcome in the bet slip. If the user chooses the same outcome again after betting on it, it gets
     * another id.
     */
    id: string;
    status: 'CATEGORY_TRADING';
    outcomeCategoryId: number;
    /** Hundredths of the account's currency. */
    maxBet: number;
    probability: EventProbability;
    event: Omit<EventRecord, 'outcomesCount' | 'statistics' | 'probabilities'>;
  }[];
  /** Groups of match ids. Matches of the same group can't be combined in one bet. */
  dependentEventGroups: number[][];
  constraints: { betExpressMaxCoef: number };
  appliedCouponIds: string[];
}

export type BetType = 'ORDINAR' | 'EXPRESS' | 'SYSTEM';

export interface BetTerms {
  type: BetType;
  /** The number of outcomes in each combination of a system bet, or 0 for other bets. */
  systemSize: number;
  /** Hundredths of the account's currency. */
  stake: number;
  fromBonus: boolean;
}

export interface BetOrderItem extends BetTerms {
  /**
   * The chosen outcomes. `entryId` is the id of an outcome in the bet slip. A quick bet is placed without the bet slip,
   * so `choice` describes its outcome instead. `odd` is the odd that the user saw.
   */
  outcomes: ({ odd: number } & ({ entryId: string } | { choice: Choice }))[];
}

export interface BetOrder {
  items: readonly BetOrderItem[];
  /** The changes of odds that the user accepts: none, only better odds, or any. */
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
  /** The odd at which the bet was placed. */
  odd: number;
  /** True if the match was live when the bet was placed. */
  live: boolean;
  /** Undefined until the match has ended. */
  result?: OutcomeResult;
}

/** The company whose game was bet on. "SPORTSBOOK" stands for bets on matches. */
export type GameVendor =
  'SPORTSBOOK' | 'BET_GAMES' | 'LIVE_GAMES' | 'SPORT_GAMES' | 'TURBO_GAMES' | 'TWAIN_SPORT';

export interface Bet extends BetTerms {
  id: string;
  /** The bet's number that is shown to the user. */
  number: number;
  accountId: string;
  vendor: GameVendor;
  /** "CANCELED" means that the bookmaker cancelled the bet, and "RETURNED" that its matches weren't played. */
  status: 'CURRENT' | 'WON' | 'LOST' | 'RETURNED' | 'CANCELED' | 'SOLD';
  /** The coupon that paid the stake. */
  coupon?: CouponRecord;
  /** The combined odd of all outcomes, or 0 for a system bet. */
  odd: number;
  /** The money that the bet has paid to the user. */
  amount: number;
  /** Milliseconds since 1970. */
  placedAt: number;
  /** The chosen outcomes. Empty for bets on games, such as the crash game. */
  legs: BetLeg[];
  /**
   * True if the bet history leaves out the field `outcomes`. This is so for some bets on games, such as the crash game.
   */
  omitsOutcomes?: boolean;
}
