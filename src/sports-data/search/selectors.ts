import type { RootState } from '@/core/store';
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

/** What is searched for among the event's outcomes. */
export const selectInputEventsSearch = (state: RootState, eventId: number): string | undefined =>
  selectSlice(state).searchQuery[eventId];

export const selectInputSearchLine = (state: RootState) => selectSlice(state).searchLine;
