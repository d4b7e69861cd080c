// @kept This app uses nothing in this file. Other apps that share this code need it to load event lists page by page.

import { createSelector } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import { getValues, type RootState } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { getEvents } from '../events/selectors';
import { emptyEventListPage, eventListDefaultFilters } from '../events/store/unused-list-state';

export const selectList = (state: RootState, listKey: string) => state.eventsProvider.lists[listKey];
export const selectFirstPage = (state: RootState, listKey: string) =>
  selectList(state, listKey)?.page1 ?? emptyEventListPage;
export const selectSecondPage = (state: RootState, listKey: string) =>
  selectList(state, listKey)?.page2 ?? emptyEventListPage;

export const getIsEventListInitialized = (state: RootState, listKey: string) =>
  selectList(state, listKey) !== undefined;

export const getEventListFilters = (state: RootState, listKey: string) =>
  selectList(state, listKey)?.filters ?? eventListDefaultFilters;
export const getIsEventListFilterUsed = (state: RootState, listKey: string) =>
  !isEqual(getEventListFilters(state, listKey), eventListDefaultFilters);

export const getHasNextPage = (state: RootState, listKey: string) =>
  !!selectSecondPage(state, listKey).paginationKeyForward;
export const getIsNextPageLoading = (state: RootState, listKey: string) =>
  selectSecondPage(state, listKey).loading;
export const getIsPrevPageLoading = (state: RootState, listKey: string) =>
  selectFirstPage(state, listKey).loading;
export const getIsEventListLoading = (state: RootState, listKey: string) =>
  getIsNextPageLoading(state, listKey) || getIsPrevPageLoading(state, listKey);
export const getIsEventListPolling = (state: RootState, listKey: string) =>
  selectFirstPage(state, listKey).polling || selectSecondPage(state, listKey).polling;

/** Returns the ids of the events in the list. */
export const getEventsIds = createSelector([selectList], (list) =>
  list ? [list.before, list.page1, list.page2].flatMap(({ eventIds }) => eventIds) : [],
);

export const getEventList = createSelector([getEventsIds, getEvents], (ids, events): Event[] =>
  getValues(ids, events),
);
