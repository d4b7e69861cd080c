import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { RootState } from '@/core/store';
import { getEvents } from '@/sports-data/events/selectors';
import { selectCurrentOutcomeTab } from '@/sports-data/sport-menu/selectors';
import { selectIds, selectLiveEvents, selectSlice } from './selectors';

const getLiveEventsIdsBySport = (...sport: Parameters<typeof selectIds>): number[] =>
  selectIds(...sport) ?? EMPTY_ARRAY;

/** Whether no event at all has come yet, live or not. */
const selectLiveIsEmpty = (state: RootState) => Object.keys(getEvents(state)).length === 0;

/** With the market whose odds their cards show. */
const selectLiveEventsWithTab = createSelector(
  [selectLiveEvents, (state: RootState) => selectCurrentOutcomeTab(state, { isLive: true })],
  (events, currentTab) => ({ events, currentTab }),
);

const selectLiveFetchItems = (state: RootState) => selectSlice(state).fetchItems;
const selectLayoutIsLoading = (state: RootState) => selectSlice(state).layouts.isLoading;

/** @kept */
export {
  getLiveEventsIdsBySport,
  selectIds as getLiveEventsIdsBySportOrUndefined,
  selectLayoutIsLoading,
  selectLiveEventsWithTab,
  selectLiveFetchItems,
  selectLiveIsEmpty,
};
