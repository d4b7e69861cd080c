import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { selectActiveLoyaltyWithoutAppliedCouponIds, selectLoyaltyCouponCreatedStatus } from './coupons';
import { selectMakeBetErrorsBottom, selectMakeBetErrorsTop } from './errors';
import {
  getBasketDependentEventGroups,
  getHighlightedDependentOutcomesList,
  selectBasketOutcomesMapEntries,
  selectSlip,
} from './slip';
import { selectCouponStakeError, selectOrdinarOutcomeErrors } from './stakes';

const selectLoadingOutcomeKey = (state: RootState) => selectSlip(state).loadingOutcomeKeys;

/** In the order in which they came into the slip. */
const selectBasketOutcomesListV2 = createSelector([selectBasketOutcomesMapEntries], (entries) =>
  Object.values(entries),
);

/** What is wrong with single bets: with the stake of each, and with all together. */
const selectOrdinarValidationErrors = createSelector(
  [selectOrdinarOutcomeErrors, selectCouponStakeError],
  (outcomesErrors, error) => ({ outcomesErrors, amountErrors: error ? [error] : [] }),
);

const selectMakeBetErrorsTopLength = (state: RootState) => selectMakeBetErrorsTop(state).length;
const selectMakeBetErrorsBottomLength = (state: RootState) => selectMakeBetErrorsBottom(state).length;
const selectDependentEventGroupsLength = (state: RootState) => getBasketDependentEventGroups(state).length;
const selectHighlightedDependentOutcomesListLength = (state: RootState) =>
  getHighlightedDependentOutcomesList(state).length;
const selectLoyaltyCouponCreatedStatusLength = (state: RootState) =>
  selectLoyaltyCouponCreatedStatus(state).length;
const selectActiveLoyaltyWithoutAppliedCouponIdsLength = (state: RootState) =>
  selectActiveLoyaltyWithoutAppliedCouponIds(state).length;

/** @kept */
export {
  selectActiveLoyaltyWithoutAppliedCouponIdsLength,
  selectBasketOutcomesListV2,
  selectDependentEventGroupsLength,
  selectHighlightedDependentOutcomesListLength,
  selectLoadingOutcomeKey,
  selectLoyaltyCouponCreatedStatusLength,
  selectMakeBetErrorsBottomLength,
  selectMakeBetErrorsTopLength,
  selectOrdinarValidationErrors,
};
