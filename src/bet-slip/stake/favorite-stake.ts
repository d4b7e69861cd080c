import { EAmountType } from '../services/favorite-amounts-service';

/**
 * A percentage of the balance is rounded to a whole stake if the smallest stake is at least this, as in tenge. In
 * dollars, it is rounded to hundredths.
 */
const MIN_BET_FOR_WHOLE_STAKES = 10;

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
  const step = minBet > 0 && minBet < MIN_BET_FOR_WHOLE_STAKES ? 100 : 1;
  const share = Math.round((amount / 100) * balance * step) / step;
  return Math.min(Math.max(share, 1 / step), balance);
};

/**
 * Returns the new position in a list of `count` favourite amounts after a press on "+" (`step` is 1) or "−" (-1). The
 * list may have become shorter since the last press. After the last amount, "+" returns a position without an amount,
 * and the caller ignores the press.
 */
export const getNextPosition = (position: number | undefined, step: 1 | -1, count: number): number => {
  if (position === undefined || count <= 1) return 0;
  return Math.max(0, Math.min(position, count - 1) + step);
};
