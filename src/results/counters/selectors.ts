import { createSelector } from '@reduxjs/toolkit';
import { requestInitialState } from '@/api/errors';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { RootState } from '@/core/store';
import type { ESportsCounterType } from '@/sports-data/counters/counter-types';
import { selectSports } from '@/sports-data/reference/selectors';
import { initialState } from './slice';

const selectCounters = (state: RootState, key: ESportsCounterType) =>
  (state.resultCountersProvider ?? initialState).eventResultCounters[key];

export const selectEventResultCountersByFilterKey = (state: RootState, key: ESportsCounterType) =>
  selectCounters(state, key)?.data ?? null;

export const selectResultsEventCountersFetchItems = (state: RootState, key: ESportsCounterType) =>
  selectCounters(state, key)?.fetchItems ?? requestInitialState;

/**
 * Returns the ids of all sports whose number of results is known, in ascending order. Includes sports with 0 results.
 */
export const selectResultCountersSportIds = createSelector(
  [selectEventResultCountersByFilterKey],
  (counters): number[] => (counters ? Object.keys(counters.bySport).map(Number) : EMPTY_ARRAY),
);

/** Returns the sports that have results, ordered by id. `count` is the number of a sport's results. */
export const selectResultCountersListV3 = createSelector(
  [selectEventResultCountersByFilterKey, selectSports],
  (counters, sports) =>
    Object.values(counters?.bySport ?? {}).flatMap(({ id, count }) => {
      const sport = sports[id];
      return sport && count > 0 ? [{ ...sport, count }] : [];
    }),
);
