import type { Bet, BetType, GameVendor } from './bets';
import type { OutcomeParameter, OutcomeResult } from './odds';

export interface BetQuery {
  /** "COMPUTED" stands for all settled bets. */
  status?: Bet['status'] | 'COMPUTED';
  types?: readonly BetType[];
  vendor?: string;
  /** Returns only bets that were placed from this time up to `placedTo`, in milliseconds since 1970. */
  placedFrom?: number;
  placedTo?: number;
  /**
   * Bets are returned as they were at this time. It is in the past if the server is configured to send outdated lists.
   */
  seenAt: number;
  offset: number;
  limit: number;
}

interface ScoreRecord {
  homeScore: number;
  awayScore: number;
}

interface BetOutcomeRecord {
  coefficient: number;
  live: boolean;
  status: OutcomeResult | 'NA';
  outcomeTypeId: number;
  outcomeCategoryId: number;
  virtualMarketId: number;
  parameters: OutcomeParameter[];
  event: {
    id: number;
    sportId: number;
    tournamentName: string;
    /** The planned start of the match in UTC, such as 2026-05-16T12:00:00.000Z. */
    eventDate: string;
    live: boolean;
    competitors: { id: number; name: string; home: boolean }[];
    /** Null before the match starts. */
    basicStatistics: { currentScore: ScoreRecord; scoresByPeriod: ScoreRecord[] } | null;
  } | null;
}

export interface BetRecord {
  id: string;
  betNumber: number;
  accountId: string;
  betType: BetType;
  status: Bet['status'];
  gameVendor: GameVendor;
  /** The stake, in hundredths of the account's currency. */
  bet: number;
  amount: number;
  coefficient: number;
  systemSize: number;
  bonusWallet: boolean;
  appliedCouponId: string | null;
  /** When the bet was placed, in UTC, such as 2026-05-16T12:00:00.000Z. */
  timestamp: string;
  /** The chosen outcomes. Empty or missing for bets on games, such as the crash game. */
  outcomes?: BetOutcomeRecord[];
}

export interface BetPage {
  items: BetRecord[];
  hasMore: boolean;
}

/** The cash-out price of a running bet. */
export interface BetPrice {
  betId: string;
  accountId: string;
  amount: number;
  /** True if the user can't cash out the bet now. `amount` is then the last price that was offered, or 0. */
  outdated: boolean;
}

export type SaleRefusal =
  'CLIENT_INVALID_ACCOUNT' | 'CASHOUT_NOT_ALLOWED' | 'CASHOUT_NOT_AVAILABLE' | 'INCORRECT_CASHOUT_AMOUNT';
