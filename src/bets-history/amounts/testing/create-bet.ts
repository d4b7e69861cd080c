import type { Bet } from '@/api/models/bets';

/** Creates an unsettled single bet with a stake of 100. */
export const createBet = (id: string, more: Partial<Bet> = {}): Bet => ({
  id,
  betType: 'ORDINAR',
  status: 'CURRENT',
  gameVendor: 'SPORTSBOOK',
  bet: 10_000,
  amount: 0,
  coefficient: 1.85,
  timestamp: '2026-12-23T12:00:00Z',
  outcomes: [],
  ...more,
});
