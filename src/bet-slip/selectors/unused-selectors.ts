import { createSelector } from '@reduxjs/toolkit';
import { type RequestState, requestInitialState } from '@/api/errors';
import type { RootState } from '@/core/store';
import {
  getMakeBetError,
  selectMakeBetErrorsBottom,
  selectMakeBetErrorsTop,
  selectMakeBetRequestLoading,
  selectPlacedBet,
} from './errors';
import {
  getBasketDependentEventGroups,
  getHighlightedDependentOutcomesList,
  selectBasketOutcomesMapEntries,
  selectSlip,
} from './slip';
import { selectCouponStakeError, selectOrdinarOutcomeErrors } from './stakes';
import {
  selectActiveLoyaltyWithoutAppliedCouponIds,
  selectLoyaltyCouponCreatedStatus,
} from './unused-coupons';

/** The state of the request that places the bet: whether it is loading, and its error. */
const getMakeBet = createSelector(
  [selectMakeBetRequestLoading, getMakeBetError],
  (loading, error): RequestState => ({ ...requestInitialState, loading, error }),
);

const getShowMakeBasketSuccessMessage = (state: RootState) => selectPlacedBet(state) !== undefined;

const selectLoadingOutcomeKey = (state: RootState) => selectSlip(state).loadingOutcomeKeys;

/** The bet slip's outcomes in the order in which the user added them. */
const selectBasketOutcomesListV2 = createSelector([selectBasketOutcomesMapEntries], (entries) =>
  Object.values(entries),
);

/**
 * The errors of single bets: one for each invalid stake, and an error if the coupon that pays for the bet is worth too
 * little.
 */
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

/**
 * @kept Not used by this app, but by other apps that share this code and show more details of the bet slip, such as the
 * number of its errors.
 */
export {
  getMakeBet,
  getShowMakeBasketSuccessMessage,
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
