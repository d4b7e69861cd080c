import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { AppliedCouponStatus } from '@/core/wire';
import { groupCouponsByStatus } from '../../rules/coupons';
import { selectData } from './data';
import { selectAccountCurrencyId } from './money';

/** Applied promotions. */
export const selectBonuses = (state: RootState) => selectData(state).bonuses.items;
/** @kept */
export const selectBonusesError = (state: RootState) => selectData(state).bonuses.fetchItem.error;
/** @kept */
export const selectBonusesLoading = (state: RootState) => selectData(state).bonuses.fetchItem.loading;

/** The user's coupons. */
export const selectLoyalty = (state: RootState) => selectData(state).loyalty.items;
export const selectLoyaltyFilters = (state: RootState) => selectData(state).loyalty.filters;
/** None came yet, which doesn't mean that there are none. */
export const selectIsLoyaltyAwaited = (state: RootState) => {
  const { items, fetchItem } = selectData(state).loyalty;
  return items.length === 0 && (fetchItem.loading || !!fetchItem.error);
};
export const selectHasLoyaltyFailed = (state: RootState) => !!selectData(state).loyalty.fetchItem.error;
/** @kept */
export const selectLoyaltyLoading = (state: RootState) => selectData(state).loyalty.fetchItem.loading;

export const selectFilteredLoyaltyByStatus = createSelector([selectLoyalty], groupCouponsByStatus);
export const selectLoyaltyByFilter = createSelector(
  [selectFilteredLoyaltyByStatus, selectLoyaltyFilters],
  (groups, { currentStatus }) => groups[currentStatus],
);
export const selectLoyaltyLengthByStatus = createSelector(
  [selectFilteredLoyaltyByStatus],
  ({ ACTIVE, ALL, ARCHIVE }) => ({ ACTIVE: ACTIVE.length, ALL: ALL.length, ARCHIVE: ARCHIVE.length }),
);
/** @kept */
export const selectActiveLoyaltyLength = createSelector(
  [selectLoyalty],
  (coupons) => coupons.filter(({ status }) => status === AppliedCouponStatus.Created).length,
);

type CouponId = string | null | undefined;

export const selectLoyaltyById = (state: RootState, couponId: CouponId) =>
  selectLoyalty(state).find(({ id }) => id === couponId);

/** What the coupon is worth; nothing when the user has no such coupon. */
export const selectLoyaltyAmountById = createSelector([selectLoyaltyById], (applied) =>
  applied ? (applied.possibleAmount ?? applied.coupon.amount) : null,
);

/** Its limits in the account's currency. */
export const selectLoyaltyCurrencyRestrictionById = createSelector(
  [selectLoyaltyById, selectAccountCurrencyId],
  (applied, currencyId) =>
    applied
      ? applied.coupon.currency_restrictions?.find(({ currency_id }) => currency_id === currencyId)
      : null,
);

/** @kept */
export {
  selectBonuses as getBonuses,
  selectBonusesError as getBonusesError,
  selectBonusesLoading as getBonusesLoading,
  selectLoyalty as getLoyalty,
  selectLoyaltyById as getLoyaltyById,
  selectLoyaltyFilters as getLoyaltyFilters,
};
