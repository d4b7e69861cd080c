import { EAmountType } from '../services/favorite-amounts-service';

/** What a favourite amount stakes. A share is rounded, but never above the balance: that would be refused. */
export const getFavoriteStake = (amount: number, type: EAmountType, balance: number): number =>
  type === EAmountType.CURRENCY ? amount : Math.min(Math.round((amount / 100) * balance), balance);
