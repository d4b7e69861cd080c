import { createSelector } from '@reduxjs/toolkit';
import { type RootState, toIdsArray } from '@/core/store';
import { groupBy } from '../grouping/group-by';
import { initialState } from './slice';

const selectSlice = (state: RootState) => state.searchProvider ?? initialState;

export const selectInputSearch = (state: RootState) => selectSlice(state).search;
export const selectSearchTabType = (state: RootState) => selectSlice(state).searchType;
export const selectFetchItemsLoading = (state: RootState) => selectSlice(state).data.fetchItems.loading;
export const selectFetchItemsError = (state: RootState) => selectSlice(state).data.fetchItems.error;

export const selectSearchEventsItems = (state: RootState) => selectSlice(state).data.entriesEvents;
export const selectSearchTournamentsItems = (state: RootState) => selectSlice(state).data.entriesTournaments;
export const selectSearchEventsItem = (state: RootState, id: number) =>
  selectSearchEventsItems(state).find((event) => event.id === id);

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the texts that the user is looking for on
 * the pages of events, by event id.
 */
export const getInputSearchQuery = (state: RootState) => selectSlice(state).searchQuery;
/** Returns the text that the user is looking for among the outcomes of an event. */
export const selectInputEventsSearch = (state: RootState, eventId: number): string | undefined =>
  selectSlice(state).searchQuery[eventId];

export const selectInputSearchLine = (state: RootState) => selectSlice(state).searchLine;
export const selectSportId = (state: RootState) => selectSlice(state).sportId;
export const selectSearchIsTournaments = (state: RootState) => selectSlice(state).isTournaments;

/** @kept Not used by this app, but by other apps that share this code. Tells whether the search field has the focus. */
export const selectIsFocusInput = (state: RootState) => selectSlice(state).isFocusInput;

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the results of the search that the action
 * `setSearchMain` starts: events and tournaments.
 */
export const selectSearchDataItems = (state: RootState) => selectSlice(state).data.entries;

/** @kept Not used by this app, but by other apps that share this code and show recent searches. */
export const selectRecentSearch = (state: RootState) => selectSlice(state).recentSearch;

const listSports = (ids: number[]) => [...new Set(ids)].sort();

/**
 * @kept Not used by this app, but by other apps that share this code and group search results by sport. Returns the
 * sports of the found tournaments.
 */
export const selectSearchTournamentsSportList = createSelector(
  [selectSearchTournamentsItems],
  (tournaments) => listSports(toIdsArray(tournaments, 'sportId')),
);

/**
 * @kept Not used by this app, but by other apps that share this code and group search results by sport. Returns the
 * sports of the found events.
 */
export const selectSearchEventsSportList = createSelector([selectSearchEventsItems], (events) =>
  listSports(events.map(({ tournament }) => tournament.sportId)),
);

/**
 * @kept Not used by this app, but by other apps that share this code and group search results by sport. Returns the
 * items by sport id.
 */
export const selectSearchEventsGroupedBySportId = <Item extends { sportId: number }>(
  items: readonly Item[],
): Record<number, Item[]> =>
  Object.fromEntries(groupBy(items, ({ sportId }) => sportId).map((group) => [group.key, group.items]));

/** @kept Not used by this app, but by other apps that share this code and group search results by sport. */
export const selectSearchTournamentsGroupedBySportId = createSelector(
  [selectSearchTournamentsItems],
  (found) => selectSearchEventsGroupedBySportId(found),
);
