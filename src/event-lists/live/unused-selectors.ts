import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { RootState } from '@/core/store';
import { selectCurrentOutcomeTab } from '@/sports-data/sport-menu/selectors';
import { selectIds, selectLiveEvents, selectSlice } from './selectors';

const getLiveEventsIdsBySport = (...sport: Parameters<typeof selectIds>): number[] =>
  selectIds(...sport) ?? EMPTY_ARRAY;

/** Selects live events together with the market that their cards show. */
const selectLiveEventsWithTab = createSelector(
  [selectLiveEvents, (state: RootState) => selectCurrentOutcomeTab(state, { isLive: true })],
  (events, currentTab) => ({ events, currentTab }),
);

const selectLiveFetchItems = (state: RootState) => selectSlice(state).fetchItems;
const selectLayoutIsLoading = (state: RootState) => selectSlice(state).layouts.isLoading;

/**
 * @kept Not used by this app, but by other apps that share this code and hide the tab of live events if it is empty.
 */
export { getIsEventListEmpty as selectLiveIsEmpty } from '@/sports-data/unused-event-pages/selectors';
/** @kept Not used by this app, but by other apps that share this code and have their own lists of live events. */
export {
  getLiveEventsIdsBySport,
  selectIds as getLiveEventsIdsBySportOrUndefined,
  selectLayoutIsLoading,
  selectLiveEventsWithTab,
  selectLiveFetchItems,
};
