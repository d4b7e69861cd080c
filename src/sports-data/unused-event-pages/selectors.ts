import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { getEvents } from '../events/selectors';
import type { EventListPage } from '../events/store/unused-list-state';
import { getEventListFilters, selectFirstPage, selectList, selectSecondPage } from './page-selectors';

const getListConfig = (state: RootState, listKey: string) => selectList(state, listKey)?.config;
const getPage1Number = (state: RootState, listKey: string) => selectList(state, listKey)?.page1Number;
const getPage2Number = (state: RootState, listKey: string) => selectList(state, listKey)?.page2Number;

const getInactivePages = (state: RootState, listKey: string): EventListPage[] =>
  selectList(state, listKey)?.inactivePages ?? EMPTY_ARRAY;
const getInactivePagesEventIds = createSelector([getInactivePages], (pages) =>
  pages.flatMap(({ eventIds }) => eventIds),
);
const getBeforePageEventIds = (state: RootState, listKey: string): number[] =>
  selectList(state, listKey)?.before.eventIds ?? EMPTY_ARRAY;
const getHasBeforeEventIds = (state: RootState, listKey: string) =>
  getBeforePageEventIds(state, listKey).length > 0;

const getPage1EventIds = (state: RootState, listKey: string) => selectFirstPage(state, listKey).eventIds;
const getPage2EventIds = (state: RootState, listKey: string) => selectSecondPage(state, listKey).eventIds;
const getPrevPageKey = (state: RootState, listKey: string) =>
  selectFirstPage(state, listKey).paginationKeyBackward;
const getNextPageKey = (state: RootState, listKey: string) =>
  selectSecondPage(state, listKey).paginationKeyForward;

/** Returns the ids of all loaded events of the given list, including those that the user has scrolled past. */
const getEventsIdsV2 = createSelector(
  [getInactivePagesEventIds, getPage1EventIds, getPage2EventIds],
  (...pages) => pages.flat(),
);
const getEventListV2 = createSelector([getEventsIdsV2, getEvents], getValues);

/** True if the store contains no events at all, from any list. */
const getIsEventListEmpty = (state: RootState) => Object.keys(getEvents(state)).length === 0;

const selectSearchQueryFilter = (state: RootState, listKey: string) =>
  getEventListFilters(state, listKey).searchQuery;
const selectSportIdsFilter = (state: RootState, listKey: string) =>
  getEventListFilters(state, listKey).sportIds;
const selectTagIdsFilter = (state: RootState, listKey: string) => getEventListFilters(state, listKey).tagIds;

/** @kept Not used by this app, but by other apps that share this code and load event lists page by page. */
export {
  getBeforePageEventIds,
  getEventListV2,
  getEventsIdsV2,
  getHasBeforeEventIds,
  getInactivePages,
  getInactivePagesEventIds,
  getIsEventListEmpty,
  getListConfig,
  getNextPageKey,
  getPage1EventIds,
  getPage1Number,
  getPage2EventIds,
  getPage2Number,
  getPrevPageKey,
  selectFirstPage as getPage1,
  selectList as getEventListStateByKey,
  selectSearchQueryFilter,
  selectSportIdsFilter,
  selectTagIdsFilter,
};
