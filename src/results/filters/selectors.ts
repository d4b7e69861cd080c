import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { CompletionStatus } from '@/core/wire';
import {
  filterAllResults,
  filterResults,
  type GroupedResults,
  getFilteredResultsBySearch,
  type ResultGroup,
} from '../grouping';
import { selectResultsBySportAndTournament as getAllResults, selectSearchText } from '../whole-day/selectors';
import { EResultFilter, initialState } from './slice';

const selectFilters = (state: RootState) => (state.resultsFiltersContainer ?? initialState).filters;

/** Returns the id of the selected sport, or undefined if all sports are selected. */
export const selectResultsFilterSportId = (state: RootState) =>
  selectFilters(state).currentSportId || undefined;

export const selectResultsFilter = (state: RootState) => selectFilters(state).filter || EResultFilter.ALL;

const NO_RESULTS = {};

const getResultsForCurrentSport = (state: RootState) =>
  getAllResults(state)[selectResultsFilterSportId(state) ?? 0] ?? NO_RESULTS;

const STATUSES: Partial<Record<EResultFilter, CompletionStatus>> = {
  [EResultFilter.LIVE]: CompletionStatus.Live,
  [EResultFilter.ENDED]: CompletionStatus.Ended,
};

/**
 * @kept Only other apps that share this code import this selector. Returns the results for the selected sport and
 * status (live, ended or all). Ignores the text in the search field.
 */
export const selectResultsByStatus = createSelector(
  [getResultsForCurrentSport, getAllResults, selectResultsFilterSportId, selectResultsFilter],
  (ofSport, all, sportId, filter): GroupedResults => {
    const status = STATUSES[filter];
    if (!sportId) return status ? filterAllResults(all, status) : all;
    return { [sportId]: status ? filterResults(ofSport, status) : ofSport };
  },
);

/** Returns the results for the selected sport, status (live or ended) and search text, grouped by tournament. */
export const selectResultsBySportIdAndByTournamentId = createSelector(
  [selectResultsByStatus, selectSearchText],
  (results, searchText): ResultGroup[] => {
    const groups = Object.values(results).flatMap((ofSport) => Object.values(ofSport));
    return searchText ? getFilteredResultsBySearch({ results: groups, searchText }) : groups;
  },
);
