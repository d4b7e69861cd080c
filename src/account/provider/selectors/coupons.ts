import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { AppliedCouponStatus } from '@/core/wire';
import { groupCouponsByStatus } from '../../rules/coupons';
import { selectData } from './data';
import { selectAccountCurrencyId } from './money';

/** The promotions in which the user takes part. The store calls them bonuses. */
export const selectBonuses = (state: RootState) => selectData(state).bonuses.items;
/** @kept Not used by this app, but by other apps that share this code and show the user's bonuses. */
export const selectBonusesError = (state: RootState) => selectData(state).bonuses.fetchItem.error;
/** @kept Not used by this app, but by other apps that share this code and show the user's bonuses. */
export const selectBonusesLoading = (state: RootState) => selectData(state).bonuses.fetchItem.loading;

export const selectLoyalty = (state: RootState) => selectData(state).loyalty.items;
export const selectLoyaltyFilters = (state: RootState) => selectData(state).loyalty.filters;
/**
 * True while the app doesn't know whether the user has free bets, because the request is still running or has failed.
 */
export const selectIsLoyaltyAwaited = (state: RootState) => {
  const { items, fetchItem } = selectData(state).loyalty;
  return items.length === 0 && (fetchItem.loading || !!fetchItem.error);
};
export const selectHasLoyaltyFailed = (state: RootState) => !!selectData(state).loyalty.fetchItem.error;
/** @kept Not used by this app, but by other apps that share this code and show when free bets are loading. */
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
/** @kept Not used by this app, but by other apps that share this code and show the number of free bets. */
export const selectActiveLoyaltyLength = createSelector(
  [selectLoyalty],
  (coupons) => coupons.filter(({ status }) => status === AppliedCouponStatus.Created).length,
);

type CouponId = string | null | undefined;

export const selectLoyaltyById = (state: RootState, couponId: CouponId) =>
  selectLoyalty(state).find(({ id }) => id === couponId);

/** Returns the stake that a coupon pays, or null if the user has no coupon with this id. */
export const selectLoyaltyAmountById = createSelector([selectLoyaltyById], (applied) =>
  applied ? (applied.possibleAmount ?? applied.coupon.amount) : null,
);

/**
 * Users can pay for a bet with a coupon instead of money. Returns the highest possible win of such a bet as
 * `maxPayout`, in the currency of the account.
 */
export const selectLoyaltyCurrencyRestrictionById = createSelector(
  [selectLoyaltyById, selectAccountCurrencyId],
  (applied, currencyId) =>
    applied
      ? applied.coupon.currency_restrictions?.find(({ currency_id }) => currency_id === currencyId)
      : null,
);

/** @kept Not used by this app, but by other apps that share this code and use the older selector names. */
export {
  selectBonuses as getBonuses,
  selectBonusesError as getBonusesError,
  selectBonusesLoading as getBonusesLoading,
  selectLoyalty as getLoyalty,
  selectLoyaltyById as getLoyaltyById,
  selectLoyaltyFilters as getLoyaltyFilters,
};
