import { EAmountType } from '../services/favorite-amounts-service';

/** If the smallest stake is lower than this, stakes have hundredths: in dollars, but not in tenge. */
const COARSE_MIN_BET = 10;

/**
 * Converts a favourite amount to a stake. Percentages of the balance are rounded, but never to 0 or above the balance,
 * because the server would refuse such stakes. `minBet` is 0 until it is loaded.
 */
export const getFavoriteStake = (
  amount: number,
  type: EAmountType,
  balance: number,
  minBet: number,
): number => {
  if (type === EAmountType.CURRENCY) return amount;
  const step = minBet > 0 && minBet < COARSE_MIN_BET ? 100 : 1;
  const share = Math.round((amount / 100) * balance * step) / step;
  return Math.min(Math.max(share, 1 / step), balance);
};

/**
 * Returns the next position in a list of `count` favourite amounts. The list may have become shorter since the last
 * step. The result of "plus" may lie behind the end of the list.
 */
export const getNextPosition = (position: number | undefined, step: 1 | -1, count: number): number => {
  if (position === undefined || count <= 1) return 0;
  return Math.max(0, Math.min(position, count - 1) + step);
};
