import { EAmountType } from '../services/favorite-amounts-service';

/**
 * Users can stake a percentage of their balance. If the smallest stake in their currency is at least this number, as in
 * tenge, the result is rounded to a whole number. Otherwise, as in dollars, it is rounded to hundredths.
 */
const MIN_BET_FOR_WHOLE_STAKES = 10;

/**
 * Returns the amount of a favourite stake, which the user has saved either as money or as a percentage of the balance.
 * Rounds percentages, but never to 0 or above the balance. `minBet` is 0 until it is loaded.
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
 * Returns the new position in a list of `count` favourite stakes after a press on "+" (`step` is 1) or "−" (-1). The
 * list may have become shorter since the last press. After the last stake, "+" returns a position without a stake, and
 * the caller ignores the press.
 */
export const getNextPosition = (position: number | undefined, step: 1 | -1, count: number): number => {
  if (position === undefined || count <= 1) return 0;
  return Math.max(0, Math.min(position, count - 1) + step);
};
