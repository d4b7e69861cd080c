import type { Bet, BetType, GameVendor } from './bets';
import type { OutcomeParameter, OutcomeResult } from './odds';

export interface BetQuery {
  /** "COMPUTED" means all that are settled. */
  status?: Bet['status'] | 'COMPUTED';
  types?: readonly BetType[];
  vendor?: string;
  /** Milliseconds since 1970, both ends included. */
  placedFrom?: number;
  placedTo?: number;
  /** The list as it stood then. */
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
    /** Nothing before the start. */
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
  /** The stake. */
  bet: number;
  amount: number;
  coefficient: number;
  systemSize: number;
  bonusWallet: boolean;
  appliedCouponId: string | null;
  /** ISO 8601, UTC. */
  timestamp: string;
  /** Empty for other games, or not there at all. */
  outcomes?: BetOutcomeRecord[];
}

export interface BetPage {
  items: BetRecord[];
  hasMore: boolean;
}

/** What the house pays for a running bet. */
export interface BetPrice {
  betId: string;
  accountId: string;
  amount: number;
  /** The bet can't be sold any more, or not now. */
  outdated: boolean;
}

export type SaleRefusal =
  'CLIENT_INVALID_ACCOUNT' | 'CASHOUT_NOT_ALLOWED' | 'CASHOUT_NOT_AVAILABLE' | 'INCORRECT_CASHOUT_AMOUNT';
