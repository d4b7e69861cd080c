import type { Bet, BetType, GameVendor } from './bets';
import type { OutcomeParameter, OutcomeResult } from './odds';

export interface BetQuery {
  /** "COMPUTED" stands for all settled bets. */
  status?: Bet['status'] | 'COMPUTED';
  types?: readonly BetType[];
  vendor?: string;
  /** The period includes both ends, which are milliseconds since 1970. */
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
    /** ISO 8601, UTC. */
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
  /** The stake in hundredths. */
  bet: number;
  amount: number;
  coefficient: number;
  systemSize: number;
  bonusWallet: boolean;
  appliedCouponId: string | null;
  /** ISO 8601, UTC. */
  timestamp: string;
  /** Empty or missing for bets on other companies' games. */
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
  /** True if the user can't cash out the bet now. */
  outdated: boolean;
}

export type SaleRefusal =
  'CLIENT_INVALID_ACCOUNT' | 'CASHOUT_NOT_ALLOWED' | 'CASHOUT_NOT_AVAILABLE' | 'INCORRECT_CASHOUT_AMOUNT';
