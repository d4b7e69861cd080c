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

/** @kept */
export const getInputSearchQuery = (state: RootState) => selectSlice(state).searchQuery;
/** What is searched for among the event's outcomes. */
export const selectInputEventsSearch = (state: RootState, eventId: number): string | undefined =>
  selectSlice(state).searchQuery[eventId];

export const selectInputSearchLine = (state: RootState) => selectSlice(state).searchLine;
export const selectSportId = (state: RootState) => selectSlice(state).sportId;
export const selectSearchIsTournaments = (state: RootState) => selectSlice(state).isTournaments;

/** @kept */
export const selectIsFocusInput = (state: RootState) => selectSlice(state).isFocusInput;

/** @kept */
export const selectSearchDataItems = (state: RootState) => selectSlice(state).data.entries;

/** @kept */
export const selectRecentSearch = (state: RootState) => selectSlice(state).recentSearch;

const listSports = (ids: number[]) => [...new Set(ids)].sort();

/** @kept The sports of what was found, ordered as texts. */
export const selectSearchTournamentsSportList = createSelector(
  [selectSearchTournamentsItems],
  (tournaments) => listSports(toIdsArray(tournaments, 'sportId')),
);

/** @kept */
export const selectSearchEventsSportList = createSelector([selectSearchEventsItems], (events) =>
  listSports(events.map(({ tournament }) => tournament.sportId)),
);

/** @kept Takes any list of items that name their sport. */
export const selectSearchEventsGroupedBySportId = <Item extends { sportId: number }>(
  items: readonly Item[],
): Record<number, Item[]> =>
  Object.fromEntries(groupBy(items, ({ sportId }) => sportId).map((group) => [group.key, group.items]));

/** @kept */
export const selectSearchTournamentsGroupedBySportId = createSelector(
  [selectSearchTournamentsItems],
  (found) => selectSearchEventsGroupedBySportId(found),
);
