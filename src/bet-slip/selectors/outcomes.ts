import { createSelector } from '@reduxjs/toolkit';
import type { BasketOutcome } from '@/api/models/basket';
import { getValues, type RootState } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { basketOutcomesMapToId } from '../outcomes/outcome-map';
import { getCombinationsCount, getSystemSizes } from '../rules/combinations';
import { calculateBonusOnExpress } from '../rules/express-bonus';
import { DEFAULT_MAX_BET_EXPRESS_COEF } from '../vocabulary/limits';
import {
  activeEventStatus,
  activeOutcomeStatus,
  activeProbabilityStatus,
  getIsEventEnded,
} from '../vocabulary/outcome-status';
import {
  getBasketConstraints,
  selectBasketOutcomesMapEntries,
  selectBasketOutcomesMapSortedIds,
  selectOutcomeStakeAmount,
} from './slip';

const selectOutcomesById = createSelector([selectBasketOutcomesMapEntries], basketOutcomesMapToId);

/** For a card. The record stays the same object while the server tells the same. */
export const selectBasketOutcomeById = (state: RootState, outcomeId: string) =>
  selectOutcomesById(state)[outcomeId];

/** In the server's order. */
export const selectBasketOutcomes = createSelector(
  [selectBasketOutcomesMapSortedIds, selectOutcomesById],
  (ids, outcomes): BasketOutcome[] => getValues(ids, outcomes),
);

export const selectBasketOutcomesLength = (state: RootState) => selectBasketOutcomes(state).length;

export interface BasketCard {
  id: string;
  /** The card above is about the same event. */
  isPrevIdSame: boolean;
}

/** The cards of the slip's screen: by event, so that the outcomes of one stand together. Moved odds don't change it. */
export const selectBasketCards = createSelector(
  [selectBasketOutcomes],
  (outcomes): BasketCard[] => {
    const byEvent = [...outcomes].sort((one, other) => one.event.id - other.event.id);
    return byEvent.map(({ id, event }, index) => ({
      id,
      isPrevIdSame: byEvent[index - 1]?.event.id === event.id,
    }));
  },
  { memoizeOptions: { resultEqualityCheck: isEqual } },
);

/** What the fast panel is about: the one that it shows, wherever the server puts others. */
export const selectFastOrdinarOutcome = (state: RootState, shownId?: string): BasketOutcome | undefined => {
  const outcomes = selectBasketOutcomes(state);
  return (
    outcomes.find(({ id }) => id === shownId) ??
    outcomes.find(({ id }) => selectOutcomeStakeAmount(state, id)) ??
    outcomes[0]
  );
};

const selectMaxExpressRate = (state: RootState) =>
  getBasketConstraints(state).betExpressMaxCoef ?? DEFAULT_MAX_BET_EXPRESS_COEF;

const selectOdds = createSelector([selectBasketOutcomes], (outcomes) =>
  outcomes.map(({ probability }) => probability.odd),
);

/** The accumulator's odd. */
export const selectExpressRate = createSelector([selectOdds, selectMaxExpressRate], (odds, most) =>
  Math.min(
    odds.reduce((product, odd) => product * odd, 1),
    most,
  ),
);

export const selectBonusOnExpress = createSelector([selectOdds], calculateBonusOnExpress);

/** @kept */
export const selectExpressRateWithBonus = (state: RootState) =>
  Math.min(selectExpressRate(state) * selectBonusOnExpress(state), selectMaxExpressRate(state));

/** The largest stake on all outcomes together; without outcomes there is no limit. One that can't be read lifts no other. */
export const selectMaxBetExpressSystem = createSelector([selectBasketOutcomes], (outcomes) =>
  Math.min(...outcomes.map(({ maxBet }) => maxBet).filter((maxBet) => !Number.isNaN(maxBet))),
);

/** Ids of the events that occur again, once for each time. */
export const selectDuplicateEvents = createSelector([selectBasketOutcomes], (outcomes) => {
  const ids = outcomes.map(({ event }) => event.id);
  return ids.filter((id, index) => ids.indexOf(id) !== index);
});

/** No bet is taken just now on one of the outcomes at least. */
export const selectIsNotActiveStatus = createSelector([selectBasketOutcomes], (outcomes) =>
  outcomes.some(
    ({ status, event, probability }) =>
      !activeOutcomeStatus.includes(status) ||
      !activeEventStatus.includes(event.status) ||
      !activeProbabilityStatus.includes(probability.tradingStatus),
  ),
);

/** No bet will be taken any more on one of the outcomes at least. */
export const selectIsSomethingOver = createSelector([selectBasketOutcomes], (outcomes) =>
  outcomes.some(({ event, probability }) => getIsEventEnded(event.status, probability.tradingStatus)),
);

export interface SystemSizeOption {
  value: number;
  outcomesLength: number;
  combinationsCount: number;
}

/** The systems that are offered. Only another number of outcomes changes them. */
export const selectCountSystemCombinations = createSelector(
  [selectBasketOutcomesLength],
  (outcomesLength): SystemSizeOption[] =>
    getSystemSizes(outcomesLength).map((value) => ({
      value,
      outcomesLength,
      combinationsCount: getCombinationsCount(outcomesLength, value),
    })),
);
