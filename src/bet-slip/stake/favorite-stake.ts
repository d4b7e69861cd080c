import { EAmountType } from '../services/favorite-amounts-service';

/** What a favourite amount stakes. A share is rounded, but never above the balance: that would be refused. */
export const getFavoriteStake = (amount: number, type: EAmountType, balance: number): number =>
  type === EAmountType.CURRENCY ? amount : Math.min(Math.round((amount / 100) * balance), balance);

/** Where minus and plus lead to in a list of so many amounts, which may have been longer before; plus also past its end. */
export const getNextPosition = (position: number | undefined, step: 1 | -1, count: number): number => {
  if (position === undefined || count <= 1) return 0;
  return Math.max(0, Math.min(position, count - 1) + step);
};
