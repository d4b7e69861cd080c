import type {
  BetCreationMethod,
  BetOutcomeStatus,
  BetSaveAny,
  BetStatus,
  BetType,
  VirtualGameVendor,
} from '@/core/wire';
import { decisive, flag, number, optional, record, type TypeOf, text } from '../records';
import type { OutcomeIdentifier } from './basket';
import type { BasicStatistics, Competitor } from './events';
import type { OutcomeParameter } from './odds';

export interface BetEvent {
  id: number;
  sportId: number;
  tournamentName?: string;
  /** ISO 8601. */
  eventDate: string;
  live?: boolean;
  competitors: Competitor[];
  /** Nothing before there is a live score. */
  basicStatistics?: BasicStatistics | null;
}

export interface BetOutcome {
  coefficient: number;
  /** Bet on while the event was live. */
  live: boolean;
  status?: BetOutcomeStatus;
  outcomeTypeId: number;
  outcomeCategoryId?: number | null;
  virtualMarketId?: number | null;
  parameters?: OutcomeParameter[];
  event?: BetEvent | null;
}

/** Amounts are in hundredths of the currency. */
export interface Bet {
  id: string;
  /** The number the user knows it by. */
  betNumber?: number;
  accountId?: string;
  betType: BetType;
  status: BetStatus;
  gameVendor?: VirtualGameVendor;
  /** The stake. */
  bet: number;
  /** What was won, returned or paid for the bet. */
  amount: number;
  coefficient: number;
  coefMultiplier?: number | null;
  /** How many outcomes stand in each bet of a system. */
  systemSize?: number;
  /** Played from the bonus balance. */
  bonusWallet?: boolean;
  appliedCouponId?: string | null;
  currencyId?: number;
  /** When it was placed, ISO 8601. */
  timestamp: string;
  /** Bets on other games may have none. */
  outcomes?: BetOutcome[];
}

export interface BetsStatisticsItem {
  betType: BetType;
  amount: number;
  count: number;
}

/** An outcome of the basket, or one that is bet on without it. */
export type NewBetOutcome =
  { outcomeId: string; coefficient: number } | { outcomeCompositeId: OutcomeIdentifier; coefficient: number };

export interface NewBetItem {
  outcomes: NewBetOutcome[];
  /** 0 for single bets and accumulators. */
  systemSize: number;
  /** The stake in hundredths of the currency, a whole number. */
  bet: number;
  betType: BetType;
  bonusWallet: boolean;
}

export interface NewBetList {
  accountId: string;
  /** What to do about odds that have changed. */
  saveAny: BetSaveAny;
  items: NewBetItem[];
  appliedCouponId?: string | null;
  /** The bonus on an accumulator. */
  coefMultiplier?: number;
  betCreationMethod?: BetCreationMethod;
  locale?: string;
}

/** What the server pays for a bet now. */
export const cashoutUpdate = record({
  betId: text,
  accountId: text,
  /** In hundredths of the currency. */
  amount: number,
  /** The offer no longer holds. */
  outdated: decisive(flag),
});
export type CashoutUpdate = TypeOf<typeof cashoutUpdate>;

export const cashoutMessage = record({ cashoutUpdate: optional(cashoutUpdate) });
export type CashoutMessage = TypeOf<typeof cashoutMessage>;

export interface BetSale {
  accountId: string;
  betId: string;
  /** The offered amount, in hundredths. */
  cashoutAmount: number;
}

export interface SoldBet {
  betId: string;
}
