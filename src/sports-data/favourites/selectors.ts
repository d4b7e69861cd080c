import { createSelector } from '@reduxjs/toolkit';
import { getValues, type RootState } from '@/core/store';
import { getEvents } from '../events/selectors';
import { endedEventStatus } from '../vocabulary/event-status';
import { initialState } from './slice';

const selectSlice = (state: RootState) => (state.favouritesProvider ?? initialState).favouriteEvents;

export const selectFavouriteEventsIds = (state: RootState) => selectSlice(state).entriesIds;

export const selectFavouriteEventsFetchItemsData = (state: RootState) => selectSlice(state).fetchItems;

/**
 * True if a request to add or remove a favourite event has failed. If the server's list of favourites is passed as
 * `listedIds` and already shows the change, the request counts as successful.
 */
export const selectIsChangeRefused = (state: RootState, listedIds?: readonly number[]) =>
  selectSlice(state).failed.some(({ eventId, isAdded }) => listedIds?.includes(eventId) !== isAdded);

/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether a request to add a favourite
 * event is running or has failed.
 */
export const selectFavouriteEventsCreateItemData = (state: RootState) => selectSlice(state).createItem;
/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether a request to remove a favourite
 * event is running or has failed.
 */
export const selectFavouriteEventsDeleteItemData = (state: RootState) => selectSlice(state).deleteItem;

/** True if the favourite events or the list of their ids couldn't be loaded. */
export const selectHaveFavouritesFailed = (state: RootState) =>
  !!selectFavouriteEventsFetchItemsData(state).error ||
  (selectFavouriteEventsCount(state) > 0 && selectSlice(state).haveEventsFailed);

/** Counts all favourite events, including those that haven't loaded yet. */
export const selectFavouriteEventsCount = (state: RootState) => selectFavouriteEventsIds(state).length;

export const selectIsEventFavourite = (state: RootState, id: number) =>
  selectFavouriteEventsIds(state).includes(id);

/** Returns the favourite events that have loaded, in the order of `selectFavouriteEventsIds`. */
export const selectFavouriteEvents = createSelector([selectFavouriteEventsIds, getEvents], getValues);

/** Returns the favourite events that haven't ended. */
export const selectActiveFavouriteEvents = createSelector(
  [selectFavouriteEvents, (state: RootState) => selectSlice(state).goneIds],
  (events, goneIds) =>
    events.filter(({ id, status }) => !goneIds.includes(id) && !endedEventStatus.includes(status)),
);

/**
 * Returns when the last successful request for the favourite events was sent, or undefined before the first response.
 */
export const selectFavouriteEventsCurrentAt = (state: RootState) => selectSlice(state).eventsCurrentAt;
