import { createSelector } from '@reduxjs/toolkit';
import { getValues, type RootState } from '@/core/store';
import { getEvents } from '../events/selectors';
import { initialState } from './slice';

const selectSlice = (state: RootState) => (state.favouritesProvider ?? initialState).favouriteEvents;

export const selectFavouriteEventsIds = (state: RootState) => selectSlice(state).entriesIds;

export const selectFavouriteEventsFetchItemsData = (state: RootState) => selectSlice(state).fetchItems;

/** Those whose event isn't loaded included. */
export const selectFavouriteEventsCount = (state: RootState) => selectFavouriteEventsIds(state).length;

export const selectIsEventFavourite = (state: RootState, id: number) =>
  selectFavouriteEventsIds(state).includes(id);

/** Those that are loaded, in the order of the list. */
export const selectFavouriteEvents = createSelector([selectFavouriteEventsIds, getEvents], getValues);
