import { createSelector } from '@reduxjs/toolkit';
import { type RequestState, requestInitialState } from '@/api/errors';
import { selectConfig, selectFeatureFlags } from '@/core/config';
import type { RootState } from '@/core/store';
import { allOutcomesAvailableForComplexBet, isOutcomeAvailableToBet } from '../rules/unused-availability';
import { EAllBasketErrors, EDisplayType, getFormattedErrors } from '../vocabulary/errors';
import {
  getMakeBetError,
  getMakeBetErrors,
  groupErrors,
  selectBasketErrors,
  selectMakeBetErrorsBottom,
  selectMakeBetErrorsTop,
  selectMakeBetRequestLoading,
  selectPlacedBet,
} from './errors';
import {
  selectBasketOutcomeById,
  selectBasketOutcomes,
  selectBonusOnExpress,
  selectExpressRate,
  selectMaxExpressRate,
} from './outcomes';
import { isInDependentGroup, selectIsExpressSystemImpossible, selectIsOrdinarImpossible } from './readiness';
import { getBasketDependentEventGroups, selectBasketOutcomesMapEntries, selectSlip } from './slip';
import { selectCouponStakeError, selectHasOrdinarErrorMessage, selectOrdinarOutcomeErrors } from './stakes';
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
const selectClientErrors = (state: RootState) => selectSlip(state).clientErrors;
const getHighlightedDependentOutcomesList = (state: RootState) =>
  selectSlip(state).layout.highlightedDependentOutcomesList;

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
  getHighlightedDependentOutcomesList,
  getMakeBet,
  getShowMakeBasketSuccessMessage,
  selectActiveLoyaltyWithoutAppliedCouponIdsLength,
  selectBasketOutcomesListV2,
  selectClientErrors,
  selectDependentEventGroupsLength,
  selectHighlightedDependentOutcomesListLength,
  selectLoadingOutcomeKey,
  selectLoyaltyCouponCreatedStatusLength,
  selectMakeBetErrorsBottomLength,
  selectMakeBetErrorsTopLength,
  selectOrdinarValidationErrors,
};

/**
 * @kept Not used by this app, but by other apps that share this code and disable "Place bet" until the user has
 * corrected all errors.
 */
export const selectDisabledButtonOrdinarNew = (state: RootState) =>
  selectClientErrors(state).length > 0 || selectIsOrdinarImpossible(state);

/**
 * @kept Not used by this app, but by other apps that share this code and disable "Place bet" until the user has
 * corrected all errors.
 */
export const selectDisabledButtonExpressSystemNew = (state: RootState) =>
  selectClientErrors(state).length > 0 || selectIsExpressSystemImpossible(state);

/**
 * @kept Not used by this app, but by other apps that share this code and check the whole bet slip at once. Returns true
 * if no known error, such as a suspended outcome, prevents the bet.
 */
export const selectIsValidBasketInput = (state: RootState) =>
  selectClientErrors(state).length === 0 && getMakeBetErrors(state).length === 0;

const selectAvailabilityChecks = createSelector([selectFeatureFlags], (flags) => ({
  checkExclusion: flags.EVENTS_EXCLUSION_ENABLED,
  checkOnlyOrdinar: flags.ONLY_ORDINAR_ENABLED,
}));

/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether at least one single bet can be
 * placed.
 */
export const selectCanMakeOrdinarBet = (state: RootState) =>
  selectClientErrors(state).length === 0 &&
  !selectHasOrdinarErrorMessage(state) &&
  selectBasketOutcomes(state).some((outcome) =>
    isOutcomeAvailableToBet(outcome, selectAvailabilityChecks(state)),
  );

/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether the outcomes in the bet slip can
 * be combined in an accumulator or a system bet.
 */
export const selectCanMakeComplexBet = (state: RootState) =>
  selectClientErrors(state).length === 0 &&
  getBasketDependentEventGroups(state).length === 0 &&
  allOutcomesAvailableForComplexBet(selectBasketOutcomes(state), selectAvailabilityChecks(state));

/**
 * @kept Not used by this app, but by other apps that share this code. Returns true if the outcome can't be combined
 * with another one in the bet slip.
 */
export const selectDependentEventByOutcomeId = (state: RootState, outcomeId: string) => {
  const outcome = selectBasketOutcomeById(state, outcomeId);
  return !!outcome && isInDependentGroup(state, outcome.event.id);
};

/**
 * @kept Not used by this app, but by other apps that share this code and highlight all outcomes that can't be combined
 * with the selected one in one bet.
 */
export const selectIsDependedHighlightedOutcome = (state: RootState, eventId: number) =>
  getHighlightedDependentOutcomesList(state).includes(eventId);

/**
 * @kept Not used by this app, but by other apps that share this code and check the HTTP statuses of failed requests.
 */
export const selectBasketStatusErrors = createSelector([selectBasketErrors], (errors) =>
  errors.flatMap((error) => error?.response?.status ?? []),
);

/**
 * @kept Not used by this app, but by other apps that share this code. Returns all errors that prevent a bet, even those
 * that the user has already seen. The errors to show first are in one list, and all others in another.
 */
export const selectMakeBetClientErrors = createSelector(
  [selectClientErrors, selectConfig],
  (errors, config) => groupErrors(getFormattedErrors(errors, config)),
);

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the errors of a bet that are shown first,
 * such as a stake that is too high.
 */
export const selectMakeBetClientErrorsTop = (state: RootState) =>
  selectMakeBetClientErrors(state)[EDisplayType.TOP];

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the errors of a bet that are shown last,
 * such as a balance that is too low.
 */
export const selectMakeBetClientErrorsBottom = (state: RootState) =>
  selectMakeBetClientErrors(state)[EDisplayType.BOTTOM];

/**
 * @kept Not used by this app, but by other apps that share this code and mark a bet type while the slip has too few
 * outcomes for it.
 */
export const selectExpressSystemLengthError = (state: RootState) =>
  getMakeBetErrors(state).some(
    (code) => code === EAllBasketErrors.EXPRESS_LENGTH || code === EAllBasketErrors.SYSTEM_LENGTH,
  );

/**
 * @kept Not used by this app, but by other apps that share this code and have the feature flag
 * `BONUS_ON_EXPRESS_ENABLED`. Returns the total odd of an accumulator with its bonus.
 */
export const selectExpressRateWithBonus = (state: RootState) =>
  Math.min(selectExpressRate(state) * selectBonusOnExpress(state), selectMaxExpressRate(state));
