import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { getEventsBySearch } from '@/core/utils/search';
import { getEvents, getTournaments } from '@/sports-data/events/selectors';
import { selectInputSearchLine } from '@/sports-data/search/selectors';
import { initialState } from './slice';

export const selectSlice = (state: RootState) => state.lineProvider ?? initialState;

interface OfSport {
  sportId: number | string;
}

interface OfTournament {
  tournamentId: number | string;
}

export const selectTournamentsIds = (state: RootState, { sportId }: OfSport) =>
  selectSlice(state).tournamentsIdsBySport[Number(sportId)];

export const selectEventsIds = (state: RootState, { tournamentId }: OfTournament) =>
  selectSlice(state).eventsIdsByTournament[Number(tournamentId)];

/** True until the sport's tournaments have loaded. */
export const selectTournamentsIsLoading = (state: RootState, sport: OfSport) =>
  !selectTournamentsIds(state, sport);
export const selectTournamentIsLoading = (state: RootState, tournament: OfTournament) =>
  !selectEventsIds(state, tournament);

export const selectLineCurrentAt = (state: RootState, { tournamentId }: OfTournament) =>
  selectSlice(state).currentAtByTournament[Number(tournamentId)];

export const selectTournamentsHaveFailed = (state: RootState) => !!selectSlice(state).fetchItems.error;
export const selectLineHasFailed = (state: RootState) => !!selectSlice(state).fetchEventsItems.error;

export const selectFilterIsTop = (state: RootState) => selectSlice(state).filters.isTop;
/**
 * Returns a text that changes with the filters. Lists use it as their React key, so that they start at the top again
 * when the user changes a filter.
 */
export const selectFilterKey = (state: RootState) => {
  const { isTop, period } = selectSlice(state).filters;
  return `${isTop} ${period.id}`;
};
export const selectFilterPeriod = (state: RootState) => selectSlice(state).filters.period;

export const selectLineTournaments = createSelector(
  [selectTournamentsIds, getTournaments],
  (ids = EMPTY_ARRAY, tournaments) => getValues(ids, tournaments),
);

/** Selects the events of a tournament that match the search text. */
export const selectLineEvents = createSelector(
  [selectEventsIds, getEvents, selectInputSearchLine],
  (ids = EMPTY_ARRAY, events, searchText) =>
    getEventsBySearch({ events: getValues(ids, events), searchText }),
);
