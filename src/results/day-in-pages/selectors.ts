import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { getValues, type RootState } from '@/core/store';
import { ESportsCounterType } from '@/sports-data/counters/counter-types';
import { selectSports } from '@/sports-data/reference/selectors';
import {
  selectResultCountersListV3,
  selectResultCountersSportIds,
  selectResultsEventCountersFetchItems,
} from '../counters/selectors';
import { groupResultsBySportAndTournament, type ResultGroup } from '../grouping';
import { initialState } from './slice';

export const selectSlice = (state: RootState) => state.resultsProviderV2 ?? initialState;
export const selectEntries = (state: RootState) => selectSlice(state).entries;

export const selectEventResultsListConfig = (state: RootState) => selectSlice(state).list.config;
export const selectEventResultsListFilters = (state: RootState) => selectSlice(state).list.filters;
export const selectEventResultsPage1 = (state: RootState) => selectSlice(state).list.page1;

export const selectEventResultsNextPageKey = (state: RootState) =>
  selectEventResultsPage1(state).paginationKeyForward;
export const selectEventResultsHasNextPage = (state: RootState) => !!selectEventResultsNextPageKey(state);
export const selectIsEventResultsNextPageLoading = (state: RootState) =>
  selectSlice(state).list.page2.loading;

export const selectEventResultsDay = createSelector(
  [selectEventResultsListFilters],
  ({ scheduledFrom, scheduledTo }) => ({ scheduledFrom, scheduledTo }),
);

export const selectEventResultsFilterDate = createSelector([selectEventResultsDay], (day) =>
  dayjs(day.scheduledFrom || day.scheduledTo)
    .startOf('day')
    .toDate(),
);

export const selectEventResultsFilterCompletionStatus = (state: RootState) =>
  selectEventResultsListFilters(state).completionStatus;
export const selectEventResultsFilterSearch = (state: RootState) =>
  selectEventResultsListFilters(state).searchQuery ?? '';
export const selectEventResultsFilterSportIds = (state: RootState) =>
  selectEventResultsListFilters(state).sportIds;
/** @kept Not used by this app, but by other apps that share this code and show the results of one sport at a time. */
export const selectEventResultsFilterSportId = (state: RootState) =>
  selectEventResultsFilterSportIds(state)?.[0];

export const selectEventResultsList = createSelector(
  [(state: RootState) => selectEventResultsPage1(state).eventResultsIds, selectEntries],
  getValues,
);

/**
 * Returns whether more results may arrive. The app first requests how many results each sport has, and then the results
 * themselves. Returns true between these two requests and before a retry, too.
 */
export const selectAreEventResultsAwaited = (state: RootState) => {
  const counters = selectResultsEventCountersFetchItems(state, ESportsCounterType.RESULTS);
  const { loading, loaded } = selectEventResultsPage1(state);
  if (loading || counters.loading || !counters.loaded) return true;
  // Until the app has loaded the names of the sports, `selectResultCountersListV3` returns an empty list. Use the sport
  // ids from the response with the numbers of results instead.
  const areSportsKnown = Object.keys(selectSports(state)).length > 0;
  const counted = (areSportsKnown ? selectResultCountersListV3 : selectResultCountersSportIds)(
    state,
    ESportsCounterType.RESULTS,
  );
  return counted.length > 0 && !loaded;
};

/** Returns whether the last request failed, either for the results or for the number of results in each sport. */
export const selectHaveEventResultsFailed = (state: RootState) =>
  !!selectEventResultsPage1(state).hasFailed ||
  !!selectResultsEventCountersFetchItems(state, ESportsCounterType.RESULTS).error;

/** Groups the results of all selected sports by tournament, not by sport. */
export const selectGroupedEventResults = createSelector(
  [selectEventResultsList, selectEventResultsFilterSportId],
  (results, sportId): ResultGroup[] =>
    sportId ? Object.values(groupResultsBySportAndTournament(results, sportId)[sportId] ?? {}) : [],
);
