import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { toChampionshipOptions } from '../groups/championship-options';
import type { ResultGroups } from '../groups/grouping';
import { dateToFilterDateRange } from '../server/day-range';
import { FOOTBALL, initialState } from './slice';

export const selectSlice = (state: RootState) => state.resultsProvider ?? initialState;

export const selectResultsBySportAndTournament = (state: RootState) =>
  selectSlice(state).data.resultsBySportAndTournament;

export const getResultCounters = (state: RootState) => selectSlice(state).data.resultCountersBySport;

export const selectResultsFilterDate = (state: RootState) => selectSlice(state).filters.date;

/** The whole of the chosen day. */
export const selectResultsDay = createSelector([selectResultsFilterDate], (date) =>
  dateToFilterDateRange(new Date(date)),
);

export const selectResultsFilterInputSearchText = (state: RootState) =>
  selectSlice(state).filters.inputSearch;

/** A keyboard adds a blank after a word that it has suggested. */
export const selectSearchText = (state: RootState) => selectResultsFilterInputSearchText(state).trim();

export const selectResultsFilterSportId = (state: RootState) =>
  selectSlice(state).filters.currentSportId || FOOTBALL;

export const selectResultsFilterChampionshipId = (state: RootState) =>
  selectSlice(state).filters.championshipId || undefined;

const NO_RESULTS: ResultGroups = {};

export const getResultsForCurrentSport = (state: RootState) =>
  selectResultsBySportAndTournament(state)[selectResultsFilterSportId(state)] ?? NO_RESULTS;

/** The championships of the current sport that have results, in the order of their ids. */
export const selectChampionshipsMenuFilter = createSelector([getResultsForCurrentSport], (groups) =>
  toChampionshipOptions(Object.values(groups)),
);

/** The sports that are counted, also with nothing, in ascending order. */
export const selectResultCountersIdsList = createSelector([getResultCounters], (counters) =>
  Object.keys(counters).map(Number),
);

/** Before they are, the counters are those of the day before. */
export const selectAreSportsCounted = (state: RootState) => selectSlice(state).data.fetchCountersItems.loaded;

/** Whether the chosen day has been asked for since its sports were counted. */
export const selectAreResultsAskedFor = (state: RootState) => {
  const { loading, loaded } = selectSlice(state).data.fetchItems;
  return selectAreSportsCounted(state) && (loading || loaded);
};

/**
 * Whether more may come of the chosen day. That isn't over between the counters' answer and the request that follows
 * it, nor between two tries, when nothing is on its way.
 */
export const selectAreResultsAwaited = (state: RootState) => {
  const { fetchItems, fetchCountersItems } = selectSlice(state).data;
  if (fetchItems.loading || fetchCountersItems.loading || !selectAreSportsCounted(state)) return true;
  return selectResultCountersIdsList(state).length > 0 && !fetchItems.loaded;
};

/** Whether the last try for them, or for their sports, did. */
export const selectHaveResultsFailed = (state: RootState) => {
  const { fetchItems, fetchCountersItems } = selectSlice(state).data;
  return !!(fetchItems.error || fetchCountersItems.error);
};
