import { createSelector } from '@reduxjs/toolkit';
import type { SportCounter } from '@/api/models/events';
import type { Sport } from '@/api/models/reference';
import type { RootState } from '@/core/store';
import { selectSportsList } from '../reference/selectors';
import type { ESportsCounterType } from './counter-types';
import { initialState } from './slice';

const selectSlice = (state: RootState) => state.sportCountersProvider ?? initialState;

export const selectSportCountersByTab = (state: RootState, tab: 'live' | 'line') =>
  selectSlice(state)[tab].entries;

export const selectEventSportCountersByFilterKey = (state: RootState, key: ESportsCounterType) =>
  selectSlice(state).eventSportCounters[key]?.data ?? null;

const countSports = (sports: readonly Sport[], counters: Record<number, SportCounter> = {}) =>
  sports.flatMap((sport) => {
    const count = counters[sport.id]?.count ?? 0;
    return count > 0 ? [{ ...sport, count }] : [];
  });

/** Returns the sports that have events, in the server's order. */
export const selectSportsCountersList = createSelector(
  [selectSportsList, selectSportCountersByTab],
  countSports,
);

/** @kept Not used by this app, but by other apps that share this code and show the number of events in all sports. */
export const selectSportsCountersTotalCount = createSelector([selectSportsCountersList], (sports) =>
  sports.reduce((total, { count }) => total + count, 0),
);

/** Returns the sports that have events, as counted by the endpoint that the flag `NEW_COUNTERS_ENDPOINT` turns on. */
export const selectSportsCountersListV2 = createSelector(
  [
    selectSportsList,
    (state: RootState, key: ESportsCounterType) => selectEventSportCountersByFilterKey(state, key)?.bySport,
  ],
  countSports,
);

export const selectTournamentCountByKeyAndId = (state: RootState, key: ESportsCounterType, id: number) =>
  selectEventSportCountersByFilterKey(state, key)?.byTournament[id]?.count ?? null;
