import { createSelector } from '@reduxjs/toolkit';
import type { EventResult } from '@/api/models/results';
import { getValues, type RootState } from '@/core/store';
import { CompletionStatus } from '@/core/wire';
import { getLinkedEventsIds } from '@/sports-data/events/utils/linked-events';
import { getCompetitorLogos } from '@/sports-data/logos/selectors';
import { enrichEvent } from '@/sports-data/logos/unused-enrich-event';
import { selectSports } from '@/sports-data/reference/selectors';
import { selectResultCountersListV3 } from '../counters/selectors';
import {
  filterResults,
  type GroupedResults,
  getFilteredResultsBySearch,
  type ResultGroup,
} from '../grouping';
import {
  getResultCounters,
  getResultsForCurrentSport,
  selectResultsFilterChampionshipId,
  selectResultsFilterInputSearchText,
  selectResultsFilterSportId,
  selectSearchText,
  selectSlice,
} from './selectors';

const selectFilters = (state: RootState) => selectSlice(state).filters;
const selectData = (state: RootState) => selectSlice(state).data;

const selectFetchItemsResults = (state: RootState) => selectData(state).fetchItems.loading;

const selectResultsFilterInputSearchTextLength = (state: RootState) =>
  selectResultsFilterInputSearchText(state).length;

const selectFilterIsLiveResults = (state: RootState) => selectFilters(state).isByLiveResults;
const selectResultsByLiveStatus = createSelector(
  [getResultsForCurrentSport, selectResultsFilterSportId, selectFilterIsLiveResults],
  (groups, sportId, isLive): GroupedResults => ({
    [sportId]: isLive ? filterResults(groups, CompletionStatus.Live) : groups,
  }),
);

/**
 * Returns the results of the selected tournament, for other apps that share this code. This app uses the selector with
 * the same name in `filters/`.
 */
const selectResultsBySportIdAndByTournamentId = createSelector(
  [selectResultsByLiveStatus, selectResultsFilterChampionshipId, selectSearchText],
  (results, championshipId, searchText): ResultGroup[] => {
    const groups = Object.values(results)
      .flatMap((ofSport) => Object.values(ofSport))
      .filter(({ tournament }) => !championshipId || String(tournament.id) === championshipId);
    return searchText ? getFilteredResultsBySearch({ results: groups, searchText }) : groups;
  },
);
const selectCurrentResultsLength = (state: RootState) =>
  selectResultsBySportIdAndByTournamentId(state).length;

const selectFilterExpandedEventsStat = (state: RootState) => selectFilters(state).expandedEventsStat;
const selectFilterExpandedEventsStatLength = (state: RootState) =>
  selectFilterExpandedEventsStat(state).length;
const selectFilterExpandedTournamentsStat = (state: RootState) =>
  selectFilters(state).expandedTournamentsStat;
const selectFilterExpandedTournamentsStatLength = (state: RootState) =>
  selectFilterExpandedTournamentsStat(state).length;
const selectFilterExpandedEventsAndTournamentsLength = (state: RootState) =>
  selectFilterExpandedEventsStatLength(state) + selectFilterExpandedTournamentsStatLength(state);
const selectIsEventInExpandedEventsStat = (state: RootState, id: number) =>
  selectFilterExpandedEventsStat(state).includes(id);
const selectIsEventInExpandedTournamentsStat = (state: RootState, id: number) =>
  selectFilterExpandedTournamentsStat(state).includes(id);

/**
 * Returns the sports with match results on the selected day, ordered by id. `count` is the number of a sport's results.
 */
const selectResultCountersList = createSelector(
  [getResultCounters, selectSports, selectResultsFilterSportId],
  (counters, sports, sportId) =>
    Object.values(counters)
      .filter(({ count }) => count)
      .map((counter) => ({ ...sports[counter.id], ...counter, isActive: counter.id === sportId })),
);

/** Returns the sports that have results, with the number of results of each sport from "/counters/event-results". */
const selectResultCountersListV2 = createSelector(
  [selectResultCountersListV3, selectResultsFilterSportId],
  (sports, sportId) => sports.map((sport) => ({ ...sport, isActive: sport.id === sportId })),
);

const selectResultsPaginationKey = (state: RootState) => selectData(state).pagination.paginationKey;
const selectFetchPaginationResults = (state: RootState) => selectData(state).pagination.paginationLoading;
const selectHasMoreResults = (state: RootState) => selectData(state).pagination.hasMore;

const getEventResultsById = (state: RootState, id: number) => selectData(state).eventResults[id];
const selectEventResultEnriched = createSelector([getEventResultsById, getCompetitorLogos], enrichEvent);

const selectLinkedResultEvents = (state: RootState) => selectData(state).linkedEvents;
const selectLinkedResultEventsBy = createSelector(
  [selectLinkedResultEvents, (_: RootState, result: Pick<EventResult, 'linkedEvents'>) => result],
  (linked, result) => getValues(getLinkedEventsIds([result]), linked),
);

/** @kept Not used by this app, but by other apps that share this code and show the results of one sport at a time. */
export {
  getEventResultsById,
  selectCurrentResultsLength,
  selectEventResultEnriched,
  selectFetchItemsResults,
  selectFetchPaginationResults,
  selectFilterExpandedEventsAndTournamentsLength,
  selectFilterExpandedEventsStat,
  selectFilterExpandedEventsStatLength,
  selectFilterExpandedTournamentsStat,
  selectFilterExpandedTournamentsStatLength,
  selectFilterIsLiveResults,
  selectHasMoreResults,
  selectIsEventInExpandedEventsStat,
  selectIsEventInExpandedTournamentsStat,
  selectLinkedResultEvents,
  selectLinkedResultEventsBy,
  selectResultCountersList,
  selectResultCountersListV2,
  selectResultsByLiveStatus,
  selectResultsBySportIdAndByTournamentId,
  selectResultsFilterInputSearchTextLength,
  selectResultsPaginationKey,
};
