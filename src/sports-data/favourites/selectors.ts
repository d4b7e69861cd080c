import { createSelector } from '@reduxjs/toolkit';
import { getValues, type RootState } from '@/core/store';
import { getEvents } from '../events/selectors';
import { endedEventStatus } from '../vocabulary/event-status';
import { initialState } from './slice';

const selectSlice = (state: RootState) => (state.favouritesProvider ?? initialState).favouriteEvents;

export const selectFavouriteEventsIds = (state: RootState) => selectSlice(state).entriesIds;

export const selectFavouriteEventsFetchItemsData = (state: RootState) => selectSlice(state).fetchItems;

/** Whether a change that failed is missing in the server's list. If that can't be had, each of them counts as missing. */
export const selectIsChangeRefused = (state: RootState, listedIds?: readonly number[]) =>
  selectSlice(state).failed.some(({ eventId, isAdded }) => listedIds?.includes(eventId) !== isAdded);

/** @kept */
export const selectFavouriteEventsCreateItemData = (state: RootState) => selectSlice(state).createItem;
/** @kept */
export const selectFavouriteEventsDeleteItemData = (state: RootState) => selectSlice(state).deleteItem;

/** Whether the server didn't give the list, or not the events in it. */
export const selectHaveFavouritesFailed = (state: RootState) =>
  !!selectFavouriteEventsFetchItemsData(state).error ||
  (selectFavouriteEventsCount(state) > 0 && selectSlice(state).haveEventsFailed);

/** Those whose event isn't loaded included. */
export const selectFavouriteEventsCount = (state: RootState) => selectFavouriteEventsIds(state).length;

export const selectIsEventFavourite = (state: RootState, id: number) =>
  selectFavouriteEventsIds(state).includes(id);

/** Those that are loaded, in the order of the list. */
export const selectFavouriteEvents = createSelector([selectFavouriteEventsIds, getEvents], getValues);

/** Without those that are over. */
export const selectActiveFavouriteEvents = createSelector(
  [selectFavouriteEvents, (state: RootState) => selectSlice(state).goneIds],
  (events, goneIds) =>
    events.filter(({ id, status }) => !goneIds.includes(id) && !endedEventStatus.includes(status)),
);

/** When the favourite events were last known to be current; nothing before they were loaded. */
export const selectFavouriteEventsCurrentAt = (state: RootState) => selectSlice(state).eventsCurrentAt;
