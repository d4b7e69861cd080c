import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { getEvents } from '@/sports-data/events/selectors';
import { initialState } from './slice';

export const selectSlice = (state: RootState) => state.liveContainer ?? initialState;

interface OfSport {
  sportId: number | string;
}

export const selectIds = (state: RootState, { sportId }: OfSport) =>
  selectSlice(state).eventsIdsBySport[Number(sportId)];

/** True until the sport's live events have loaded. */
export const selectLiveEventsIsLoading = (state: RootState, sport: OfSport) => !selectIds(state, sport);

export const selectLiveCurrentAt = (state: RootState, { sportId }: OfSport) =>
  selectSlice(state).currentAtBySport[Number(sportId)];

export const selectLiveHasFailed = (state: RootState) => !!selectSlice(state).fetchItems.error;

export const selectFilterIsTop = (state: RootState) => selectSlice(state).filters.isTop;

export const selectLiveEvents = createSelector([selectIds, getEvents], (ids = EMPTY_ARRAY, events) =>
  getValues(ids, events),
);
