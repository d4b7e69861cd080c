import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { type ResultGroups, toChampionshipOptions } from '../grouping';
import { dateToFilterDateRange } from '../server/day-range';
import { FOOTBALL, initialState } from './slice';

export const selectSlice = (state: RootState) => state.resultsProvider ?? initialState;

export const selectResultsBySportAndTournament = (state: RootState) =>
  selectSlice(state).data.resultsBySportAndTournament;

export const getResultCounters = (state: RootState) => selectSlice(state).data.resultCountersBySport;

export const selectResultsFilterDate = (state: RootState) => selectSlice(state).filters.date;

/** Returns the start and the end of the selected day. */
export const selectResultsDay = createSelector([selectResultsFilterDate], (date) =>
  dateToFilterDateRange(new Date(date)),
);

export const selectResultsFilterInputSearchText = (state: RootState) =>
  selectSlice(state).filters.inputSearch;

/** Returns the search text without the space that keyboards add after a suggested word. */
export const selectSearchText = (state: RootState) => selectResultsFilterInputSearchText(state).trim();

export const selectResultsFilterSportId = (state: RootState) =>
  selectSlice(state).filters.currentSportId || FOOTBALL;

export const selectResultsFilterChampionshipId = (state: RootState) =>
  selectSlice(state).filters.championshipId || undefined;

const NO_RESULTS: ResultGroups = {};

export const getResultsForCurrentSport = (state: RootState) =>
  selectResultsBySportAndTournament(state)[selectResultsFilterSportId(state)] ?? NO_RESULTS;

/** Returns the championships of the current sport that have results, ordered by id. */
export const selectChampionshipsMenuFilter = createSelector([getResultsForCurrentSport], (groups) =>
  toChampionshipOptions(Object.values(groups)),
);

/**
 * Returns the ids of all sports whose number of results is known, in ascending order. Includes sports with 0 results.
 */
export const selectResultCountersIdsList = createSelector([getResultCounters], (counters) =>
  Object.keys(counters).map(Number),
);

/** Returns whether the app knows how many results each sport has on the selected day. */
export const selectAreSportsCounted = (state: RootState) => selectSlice(state).data.fetchCountersItems.loaded;

/** True while the match results of the selected day are loading, and after they have loaded. */
export const selectAreResultsRequested = (state: RootState) => {
  const { loading, loaded } = selectSlice(state).data.fetchItems;
  return selectAreSportsCounted(state) && (loading || loaded);
};

/**
 * Returns whether more results may arrive for the selected day. The app first requests how many results each sport has,
 * and then the results themselves. Returns true between these two requests and before a retry, too.
 */
export const selectAreResultsAwaited = (state: RootState) => {
  const { fetchItems, fetchCountersItems } = selectSlice(state).data;
  if (fetchItems.loading || fetchCountersItems.loading || !selectAreSportsCounted(state)) return true;
  return selectResultCountersIdsList(state).length > 0 && !fetchItems.loaded;
};

/**
 * Returns whether the app failed to load the match results of the selected day, or the number of results in each sport.
 */
export const selectHaveResultsFailed = (state: RootState) => {
  const { fetchItems, fetchCountersItems } = selectSlice(state).data;
  return !!(fetchItems.error || fetchCountersItems.error);
};
