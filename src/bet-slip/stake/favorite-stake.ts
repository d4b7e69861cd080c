import { EAmountType } from '../services/favorite-amounts-service';

/** Where less than so much can be staked, hundredths are worth counting: in dollars, but not in tenge. */
const COARSE_MIN_BET = 10;

/**
 * What a favourite amount stakes. A share is rounded, but neither to 0 nor above the balance: that would be refused. The
 * smallest stake, 0 while it isn't known, tells what the currency is worth.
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

/** Where minus and plus lead to in a list of so many amounts, which may have been longer before; plus also past its end. */
export const getNextPosition = (position: number | undefined, step: 1 | -1, count: number): number => {
  if (position === undefined || count <= 1) return 0;
  return Math.max(0, Math.min(position, count - 1) + step);
};
