import { EAmountType } from '../services/favorite-amounts-service';

/**
 * Users can stake a percentage of their balance. If the smallest stake in their currency is at least this number, as in
 * tenge, or hasn't loaded yet, the result is rounded to a whole number. Otherwise, as in dollars, it is rounded to
 * hundredths.
 */
const MIN_BET_FOR_WHOLE_STAKES = 10;

/**
 * Returns the amount of a favourite stake, which the user has saved either as money or as a percentage of the balance.
 * Rounds percentages, but never to 0 or above the balance.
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
 * Returns the index of the favourite stake to select after a press on "+" (`step` is 1) or "−" (-1). If the last of
 * several stakes is already selected, "+" returns an index that doesn't exist, and the caller must ignore the press.
 * The old `position` may be too high, because the user can delete favourite stakes.
 */
export const getNextPosition = (position: number | undefined, step: 1 | -1, count: number): number => {
  if (position === undefined || count <= 1) return 0;
  return Math.max(0, Math.min(position, count - 1) + step);
};
