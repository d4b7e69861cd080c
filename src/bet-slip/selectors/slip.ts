import type { BasketOutcome } from '@/api/models/basket';
import type { RootState } from '@/core/store';
import { isBetUnderWay } from '../state/reducers/bet';
import { INITIAL_SYSTEM_SIZE, initialState } from '../state/state';

export const selectSlip = (state: RootState) => state.basketProvider ?? initialState;

const selectLayout = (state: RootState) => selectSlip(state).layout;
const selectBasket = (state: RootState) => selectSlip(state).basket;

/** @kept */
export const selectBasketHeaderTab = (state: RootState) => selectLayout(state).headerTab;
export const selectBasketBetTypeTab = (state: RootState) => selectLayout(state).betTypeTab;
export const selectBasketBonusWallet = (state: RootState) => selectLayout(state).bonusWallet;
export const selectCoefficientStatusOnChanged = (state: RootState) =>
  selectLayout(state).coefficientStatusOnChanged;
/** @kept */
export const getBasketMobileModal = (state: RootState) => selectLayout(state).mobileModalType;
export const getHighlightedDependentOutcomesList = (state: RootState) =>
  selectLayout(state).highlightedDependentOutcomesList;

export const getBasketDependentEventGroups = (state: RootState) =>
  selectBasket(state).entry.dependentEventGroups;
export const getBasketConstraints = (state: RootState) => selectBasket(state).constraints;
/** @kept */
export const getBasketAppliedCouponIds = (state: RootState) => selectBasket(state).appliedCouponIds;
export const selectBasketAppliedCoupon = (state: RootState) => selectBasket(state).currentAppliedCoupon;

export const selectBasketOutcomesMap = (state: RootState) => selectBasket(state).entry.outcomesMap;
export const selectBasketOutcomesMapEntries = (state: RootState) => selectBasketOutcomesMap(state).entries;
export const selectBasketOutcomesMapSortedIds = (state: RootState) =>
  selectBasketOutcomesMap(state).sortedIds;

/** By `getBasketOutcomeKey`. */
export const selectBasketOutcomeByKey = (state: RootState, key: string): BasketOutcome | undefined =>
  selectBasketOutcomesMapEntries(state)[key];

export const getOutcomeKeyByOutcomeId = (state: RootState, outcomeId: string) =>
  Object.entries(selectBasketOutcomesMapEntries(state)).find(([, { id }]) => id === outcomeId)?.[0];

export const makeSelectIsOutcomeLoading = (state: RootState, key: string) =>
  key in selectSlip(state).loadingOutcomeKeys;

/** Its card stays away meanwhile, and comes back when the server refuses. */
export const selectIsOutcomeBeingRemoved = (state: RootState, outcomeId: string) =>
  makeSelectIsOutcomeLoading(state, getOutcomeKeyByOutcomeId(state, outcomeId) ?? '');

/** The user has taken something out that the server still holds: a bet would stake on it. */
export const selectIsRemovalUnderWay = (state: RootState) => {
  const { deleteBasketRequest, loadingOutcomeKeys } = selectSlip(state);
  const held = selectBasketOutcomesMapEntries(state);
  return deleteBasketRequest.loading || Object.keys(loadingOutcomeKeys).some((key) => key in held);
};

/** The same, or something that he has chosen is still on its way: a bet on the whole slip would go without it. */
export const selectIsChangeUnderWay = (state: RootState) => {
  const { isContentDoubtful, loadingOutcomeKeys } = selectSlip(state);
  return selectIsRemovalUnderWay(state) || isContentDoubtful || Object.keys(loadingOutcomeKeys).length > 0;
};

// Stakes are the texts that were typed.

export const selectOrdinarOutcomesAmounts = (state: RootState) => selectSlip(state).ordinar.outcomesAmounts;
export const selectOutcomeStakeAmount = (state: RootState, outcomeId: string) =>
  selectOrdinarOutcomesAmounts(state)[outcomeId] ?? '';
/** @kept */
export const selectOrdinarSingleAmount = (state: RootState) => selectSlip(state).ordinar.singleAmount;
export const selectExpressProperties = (state: RootState) => selectSlip(state).express;
export const selectExpressOutcomeValue = (state: RootState) => selectExpressProperties(state).amount;
export const selectSystemAmount = (state: RootState) => selectSlip(state).system.amount;
export const selectSystemSize = (state: RootState) => selectSlip(state).system.size || INITIAL_SYSTEM_SIZE;

/** @kept */
export const getBasketLoading = (state: RootState) => selectSlip(state).getBasketsRequest.loading;
/** Nobody has told yet what the slip holds. */
export const selectIsSlipAwaited = (state: RootState) => {
  const { loading, loaded, error } = selectSlip(state).getBasketsRequest;
  return !loaded && (loading || error !== null);
};
export const selectAreSlipOddsOutdated = (state: RootState) => selectSlip(state).areOddsOutdated;

/** From the press on "Place bet" until its success message is over. */
export const selectIsBetUnderWay = (state: RootState) => isBetUnderWay(selectSlip(state));
