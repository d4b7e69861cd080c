import type { BasketOutcome } from '@/api/models/basket';
import type { RootState } from '@/core/store';
import { isBetUnderWay } from '../state/reducers/bet';
import { INITIAL_SYSTEM_SIZE, initialState } from '../state/state';

export const selectSlip = (state: RootState) => state.basketProvider ?? initialState;

const selectLayout = (state: RootState) => selectSlip(state).layout;
const selectBasket = (state: RootState) => selectSlip(state).basket;

/**
 * @kept Not used by this app, but by other apps that share this code and show the slip and the bets history as two
 * tabs.
 */
export const selectBasketHeaderTab = (state: RootState) => selectLayout(state).headerTab;
export const selectBasketBetTypeTab = (state: RootState) => selectLayout(state).betTypeTab;
export const selectBasketBonusWallet = (state: RootState) => selectLayout(state).bonusWallet;
export const selectCoefficientStatusOnChanged = (state: RootState) =>
  selectLayout(state).coefficientStatusOnChanged;
/**
 * @kept Not used by this app, but by web apps that share this code. They open parts of the bet slip, such as its
 * settings, as modals.
 */
export const getBasketMobileModal = (state: RootState) => selectLayout(state).mobileModalType;

export const getBasketDependentEventGroups = (state: RootState) =>
  selectBasket(state).entry.dependentEventGroups;
export const getBasketConstraints = (state: RootState) => selectBasket(state).constraints;
/** @kept Not used by this app, but by other apps that share this code and let the user pay for a bet with a coupon. */
export const getBasketAppliedCouponIds = (state: RootState) => selectBasket(state).appliedCouponIds;
export const selectBasketAppliedCoupon = (state: RootState) => selectBasket(state).currentAppliedCoupon;

export const selectBasketOutcomesMap = (state: RootState) => selectBasket(state).entry.outcomesMap;
export const selectBasketOutcomesMapEntries = (state: RootState) => selectBasketOutcomesMap(state).entries;
export const selectBasketOutcomesMapSortedIds = (state: RootState) =>
  selectBasketOutcomesMap(state).sortedIds;

/** Returns an outcome in the bet slip. `getBasketOutcomeKey` creates its key. */
export const selectBasketOutcomeByKey = (state: RootState, key: string): BasketOutcome | undefined =>
  selectBasketOutcomesMapEntries(state)[key];

export const getOutcomeKeyByOutcomeId = (state: RootState, outcomeId: string) =>
  Object.entries(selectBasketOutcomesMapEntries(state)).find(([, { id }]) => id === outcomeId)?.[0];

export const makeSelectIsOutcomeLoading = (state: RootState, key: string) =>
  key in selectSlip(state).loadingOutcomeKeys;

/**
 * True while the outcome is being removed. Its card is hidden meanwhile, and returns if the server refuses the removal.
 */
export const selectIsOutcomeBeingRemoved = (state: RootState, outcomeId: string) =>
  makeSelectIsOutcomeLoading(state, getOutcomeKeyByOutcomeId(state, outcomeId) ?? '');

/**
 * True while the bet slip on the server still contains an outcome that the user has removed. A bet would include that
 * outcome.
 */
export const selectIsRemovalUnderWay = (state: RootState) => {
  const { deleteBasketRequest, loadingOutcomeKeys } = selectSlip(state);
  const entries = selectBasketOutcomesMapEntries(state);
  return deleteBasketRequest.loading || Object.keys(loadingOutcomeKeys).some((key) => key in entries);
};

/**
 * True while outcomes are being added to the bet slip or removed from it. A bet placed now might contain the wrong
 * outcomes.
 */
export const selectIsChangeUnderWay = (state: RootState) => {
  const { isContentUncertain, loadingOutcomeKeys } = selectSlip(state);
  return selectIsRemovalUnderWay(state) || isContentUncertain || Object.keys(loadingOutcomeKeys).length > 0;
};

// Stakes are stored as the texts that the user typed.
export const selectOrdinarOutcomesAmounts = (state: RootState) => selectSlip(state).ordinar.outcomesAmounts;
export const selectOutcomeStakeAmount = (state: RootState, outcomeId: string) =>
  selectOrdinarOutcomesAmounts(state)[outcomeId] ?? '';
/** @kept Not used by this app, but by other apps that share this code and have one stake field for all single bets. */
export const selectOrdinarSingleAmount = (state: RootState) => selectSlip(state).ordinar.singleAmount;
export const selectExpressProperties = (state: RootState) => selectSlip(state).express;
export const selectExpressOutcomeValue = (state: RootState) => selectExpressProperties(state).amount;
export const selectSystemAmount = (state: RootState) => selectSlip(state).system.amount;
export const selectSystemSize = (state: RootState) => selectSlip(state).system.size || INITIAL_SYSTEM_SIZE;

/**
 * @kept Not used by this app, but by other apps that share this code and show when the content of the slip is loading.
 */
export const getBasketLoading = (state: RootState) => selectSlip(state).getBasketsRequest.loading;
/** True until the server has sent the content of the bet slip for the first time. */
export const selectIsSlipAwaited = (state: RootState) => {
  const { loading, loaded, error } = selectSlip(state).getBasketsRequest;
  return !loaded && (loading || error !== null);
};
export const selectAreSlipOddsOutdated = (state: RootState) => selectSlip(state).areOddsOutdated;

/** True from the press on "Place bet" until the success message disappears. */
export const selectIsBetUnderWay = (state: RootState) => isBetUnderWay(selectSlip(state));
