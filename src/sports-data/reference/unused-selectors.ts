import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { selectAccountCurrencyData } from './account-currency';
import {
  selectChildrenSportIds,
  selectEntries,
  selectHotProbabilitiesGroups,
  selectMarketCategoriesMap,
  selectMarkets,
  selectSlice,
  selectSystemCurrencies,
  selectVirtualMarketsInfo,
  selectVMarketIdsByMarket,
} from './selectors';

const getSportsIdsOrder = (state: RootState) => selectEntries(state).sportsIdsOrder;
const getOutcomeCategories = (state: RootState) => selectEntries(state).outcomeCategories;
const getCurrencies = (state: RootState) => selectEntries(state).currencies;
const selectMatchPhases = (state: RootState) => selectEntries(state).matchPhases;
const selectEntityTags = (state: RootState) => selectEntries(state).entityTags;
const selectMarketGroupsMap = (state: RootState) => selectEntries(state).marketGroups;

const getMarketById = (state: RootState, id: number) => selectMarkets(state)[id];
const getCurrencyById = (state: RootState, id: number) => getCurrencies(state)[id];
const getSystemCurrencyById = (state: RootState, id: number) => selectSystemCurrencies(state)[id]?.currency;
const selectMarketCategoryById = (state: RootState, id: number) =>
  selectMarketCategoriesMap(state).entries[id];
const selectMarketGroupById = (state: RootState, id: number) => selectMarketGroupsMap(state).entries[id];

/** Returns the titled sections of event pages ("categories") in the server's order. */
const selectMarketCategories = createSelector([selectMarketCategoriesMap], ({ sortedIds, entries }) =>
  getValues(sortedIds, entries),
);

/**
 * The server divides sports into groups. Event lists show the same markets for all sports of a group. Returns the
 * sports of all groups, each with the id of its group.
 */
const selectHotProbabilitiesGroupsSports = createSelector([selectHotProbabilitiesGroups], (groups) =>
  Object.values(groups).flatMap(({ id, sports }) =>
    Object.values(sports).map((sport) => ({ ...sport, groupId: id })),
  ),
);

/** Returns undefined if the server doesn't accept bets in the account's currency. */
const selectAccountCurrencyId = (state: RootState) => selectAccountCurrencyData(state)?.id;

/**
 * @kept Not used by this app, but by other apps that share this code and need more of the server's lists than this app,
 * such as the list of currencies.
 */
export {
  getCurrencies,
  getCurrencyById,
  getMarketById,
  getOutcomeCategories,
  getSportsIdsOrder,
  getSystemCurrencyById,
  selectAccountCurrencyId,
  selectEntityTags,
  selectHotProbabilitiesGroupsSports,
  selectMarketCategories,
  selectMarketCategoryById,
  selectMarketGroupById,
  selectMarketGroupsMap,
  selectMatchPhases,
  selectSlice as getCommonDataProviderState,
};

/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether a sport consists of others, as
 * cybersport does.
 */
export const selectIsGenericSport = (state: RootState, id: number) =>
  selectChildrenSportIds(state, id).length > 0;

/**
 * @kept Not used by this app, but by other apps that share this code. Returns parts of markets ("virtual markets"),
 * such as the totals of the first half. Unknown ones are undefined.
 */
export const selectVirtualMarketsByIds = createSelector(
  [(_: RootState, ids: readonly number[]) => ids, selectVirtualMarketsInfo],
  (ids, markets) => ids.map((id) => markets[id]),
);

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the parts into which the page of an event
 * divides a market ("virtual markets"), such as the totals of the first half.
 */
export const selectVMarketsByMarketId = createSelector(
  [
    (state: RootState, marketId: number) => selectVMarketIdsByMarket(state)[marketId],
    selectVirtualMarketsInfo,
  ],
  (ids = EMPTY_ARRAY, markets) => getValues(ids, markets),
);
