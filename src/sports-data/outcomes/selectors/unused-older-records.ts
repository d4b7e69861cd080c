import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { RootState } from '@/core/store';
import type { EventProbabilityTradingStatus } from '@/core/wire';
import { selectMarketGroups } from '../../reference/selectors';
import { getEventProbabilityByMarketKey } from '../../vocabulary';
import type { EventProbabilityOutcome } from '../../vocabulary/outcome-types';
import {
  selectMarketCategoriesInfosByEventExists,
  selectVirtualCategoriesInfosByEventExists,
} from './event-outcomes';
import { filterCategories } from './filter-categories';
import { type Filters, marketTitles } from './outcomes';

// The selectors below are for other apps that share this code and have turned off the flag
// `NEW_OUTCOMES_STRUCT_ENABLED`. This app uses the selectors in `event-outcomes.ts` instead.

/**
 * @kept Not used by this app, but by other apps that share this code and group outcomes by the titled sections on the
 * page of an event ("market categories").
 */
export const selectMarketCategoriesInfosByEvent = (state: RootState, eventId: number) =>
  selectMarketCategoriesInfosByEventExists(state, eventId) ?? EMPTY_ARRAY;

/**
 * @kept Not used by this app, but by other apps that share this code and group outcomes by the titled sections on the
 * page of an event ("virtual categories").
 */
export const selectVirtualCategoriesInfosByEvent = (state: RootState, eventId: number) =>
  selectVirtualCategoriesInfosByEventExists(state, eventId) ?? EMPTY_ARRAY;

const ofStatus = <Item extends { tradingStatus?: string }>(items: Item[], status?: Item['tradingStatus']) =>
  status ? items.filter(({ tradingStatus }) => tradingStatus === status) : items;

type Records = Record<string, { probabilities: EventProbabilityOutcome[] }>;

const makeOddsSelector = (selectRecords: (state: RootState, eventId: number) => Records | undefined) =>
  createSelector(
    [
      (state: RootState, eventId: number, marketId: number, categoryMarketInfoId: number) =>
        selectRecords(state, eventId)?.[getEventProbabilityByMarketKey({ marketId, categoryMarketInfoId })]
          ?.probabilities ?? EMPTY_ARRAY,
      (_state, _eventId, _marketId, _infoId, tradingStatus?: EventProbabilityTradingStatus) => tradingStatus,
    ],
    ofStatus,
  );

/**
 * @kept Not used by this app, but by other apps that share this code. Creates a selector that returns all outcomes of
 * one market, or only those with a certain status, such as "suspended".
 */
export const makeSelectEventProbabilityByMarketFiltered = () =>
  makeOddsSelector((state, eventId) => state.eventsProvider.eventProbabilitiesByMarket.entries[eventId]);

/**
 * @kept Not used by this app, but by other apps that share this code. Creates a selector that returns all outcomes of a
 * part of a market ("virtual market"), or only those with a certain status, such as "suspended".
 */
export const makeSelectEventProbabilityByMarketFilteredV3 = () =>
  makeOddsSelector(
    (state, eventId) => state.eventsProvider.eventProbabilitiesByVirtualMarket.entries[eventId],
  );

const filters = [
  (...[state, , marketGroupId]: Filters) => selectMarketGroups(state).find(({ id }) => id === marketGroupId),
  (...[, , , searchText]: Filters) => searchText,
  (...[, , , , tradingStatus]: Filters) => tradingStatus,
] as const;

/**
 * @kept Not used by this app, but by other apps that share this code and group outcomes by the titled sections on the
 * page of an event ("market categories").
 */
export const selectMarketCategoriesInfosByEventFiltered = createSelector(
  [(...[state, eventId]: Filters) => selectMarketCategoriesInfosByEvent(state, eventId), ...filters],
  (categories, marketGroup, searchText, tradingStatus) =>
    filterCategories(
      categories.map(({ marketCategoryId, marketCategoryName, categoryMarketInfos }) => ({
        id: marketCategoryId,
        name: marketCategoryName,
        markets: ofStatus(categoryMarketInfos, tradingStatus),
      })),
      { getTitle: ({ title }) => title, withTitle: (market, title) => ({ ...market, title }) },
      { marketGroup, searchText },
    ).map(({ id, name, markets }) => ({
      marketCategoryId: id,
      marketCategoryName: name,
      categoryMarketInfos: markets,
    })),
);

/**
 * @kept Not used by this app, but by other apps that share this code and group outcomes by the titled sections on the
 * page of an event ("virtual categories").
 */
export const selectVirtualCategoriesInfos = createSelector(
  [(...[state, eventId]: Filters) => selectVirtualCategoriesInfosByEvent(state, eventId), ...filters],
  (categories, marketGroup, searchText, tradingStatus) =>
    filterCategories(
      categories.map(({ categoryId, categoryName, virtualMarkets }) => ({
        id: categoryId,
        name: categoryName,
        markets: ofStatus(virtualMarkets, tradingStatus),
      })),
      marketTitles,
      { marketGroup, searchText },
    ).map(({ id, name, markets }) => ({ categoryId: id, categoryName: name, virtualMarkets: markets })),
);
