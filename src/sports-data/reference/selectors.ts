import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { CLIENT_FILTERED_PROBS_MAP } from '../vocabulary';
import type { ReferenceEntries } from './entries';
import { initialState } from './slice';

export const selectSlice = (state: RootState) => state.commonDataProvider ?? initialState;

export const selectCommonDataFetchItems = (state: RootState) => selectSlice(state).fetchItems;

/**
 * Returns several lists from the server, such as all sports and all markets. After a change of language, these lists
 * are empty until the translated ones arrive. Screens use `selectEntries` instead, which keeps the old lists until
 * then.
 */
export const getCommonDataEntries = (state: RootState) => selectSlice(state).entries;

export const selectEntries = (state: RootState) => selectSlice(state).shownEntries;

export const selectSports = (state: RootState) => selectEntries(state).sports;
export const selectMarkets = (state: RootState) => selectEntries(state).markets;
export const selectOutcomeTypes = (state: RootState) => selectEntries(state).outcomeTypes;
/**
 * Returns the ids of the outcome types that event lists show, by their codes. For example, "П1" is the code of a home
 * win.
 */
export const selectMainOutcomeTypes = (state: RootState) => selectEntries(state).mainOutcomeTypes;
export const selectSystemCurrencies = (state: RootState) => selectEntries(state).systemCurrencies;
export const selectHotProbabilitiesGroups = (state: RootState) => selectEntries(state).hotProbabilitiesGroups;
export const selectVirtualCategoriesInfo = (state: RootState) => selectEntries(state).vCategoriesInfo.entries;
/**
 * True if the sections in which event pages show markets ("categories") have loaded. Until then, these pages can't show
 * any markets.
 */
export const selectHasCategories = (state: RootState) => {
  const { vCategoriesInfo, virtualCategories, marketCategories } = selectEntries(state);
  return [vCategoriesInfo, virtualCategories, marketCategories].some(({ sortedIds }) => sortedIds.length > 0);
};

export const selectVirtualCategoriesSortedIds = (state: RootState) =>
  selectEntries(state).vCategoriesInfo.sortedIds;
export const selectVirtualMarketsInfo = (state: RootState) => selectEntries(state).vMarketsInfo;
export const selectVMarketIdsByMarket = (state: RootState) => selectEntries(state).vMarketIdsByMarket;

export const selectSport = (state: RootState, id: number) => selectSports(state)[id];
export const getOutcomeTypeById = (state: RootState, id: number) => selectOutcomeTypes(state)[id];
export const selectOutcomeCategoryById = (state: RootState, id?: number | null) =>
  id ? selectEntries(state).outcomeCategories[id] : undefined;
export const selectMatchPhase = (state: RootState, id: number) => selectEntries(state).matchPhases[id];
export const selectVirtualCategoryInfo = (state: RootState, id: number) =>
  selectVirtualCategoriesInfo(state)[id];
export const selectVirtualMarketInfo = (state: RootState, id: number) => selectVirtualMarketsInfo(state)[id];

/**
 * Some sports consist of others: cybersport, for example, consists of several computer games. Returns the ids of these
 * parts, by the id of the whole sport.
 */
export const selectChildrenSportMap = (state: RootState) => selectEntries(state).sportIdsByGenericSportId;
export const selectChildrenSportIds = (state: RootState, id: number): number[] =>
  selectChildrenSportMap(state)[id] ?? EMPTY_ARRAY;

/** Returns all sports in the server's order. */
export const selectSportsList = createSelector(
  [(state: RootState) => selectEntries(state).sportsIdsOrder, selectSports],
  getValues,
);

/** Returns all groups of markets that users can choose on event pages, such as "Goals", in the server's order. */
export const selectMarketGroups = createSelector(
  [(state: RootState) => selectEntries(state).marketGroups],
  ({ sortedIds, entries }) => getValues(sortedIds, entries),
);

/**
 * The server marks events and tournaments with tags. The app only uses the tag with this name, which marks the most
 * important ones.
 */
export const EEntityTagsPlatform = { TOP: 'TOP' } as const;

export const getTopTagId = (tags: ReferenceEntries['entityTags']) =>
  Object.values(tags).find(({ name }) => name === EEntityTagsPlatform.TOP)?.id ?? null;

/** Returns the id of the tag with which the server marks important ("top") events and tournaments. */
export const selectTopTagId = createSelector(
  [(state: RootState) => selectEntries(state).entityTags],
  getTopTagId,
);

type MarketWithLines = keyof typeof CLIENT_FILTERED_PROBS_MAP;
/**
 * The outcome type ids of both sides of each handicap and total, such as over and under. An id is undefined if the
 * server has no such type.
 */
export type ClientFilteredProbs = Record<MarketWithLines, (number | undefined)[]>;

export const selectClientFilteredProbsMap = createSelector(
  [selectOutcomeTypes],
  (outcomeTypes): ClientFilteredProbs => {
    const ids = new Map(Object.values(outcomeTypes).map(({ code, id }) => [code, id]));
    const idsOf = (market: MarketWithLines) => CLIENT_FILTERED_PROBS_MAP[market].map((code) => ids.get(code));
    return {
      HANDICAP: idsOf('HANDICAP'),
      HANDICAP_WITH_OT: idsOf('HANDICAP_WITH_OT'),
      TOTAL: idsOf('TOTAL'),
      TOTAL_WITH_OT: idsOf('TOTAL_WITH_OT'),
    };
  },
);

// The selectors below are only needed if the feature flag `NEW_OUTCOMES_STRUCT_ENABLED` is off. Older code then turns
// the odds of a match into the outcomes on its page.

export const selectMarketCategoriesMap = (state: RootState) => selectEntries(state).marketCategories;
export const selectCategoryMarketInfosMap = (state: RootState) => selectEntries(state).categoryMarketInfosMap;
export const selectVirtualCategories = (state: RootState) => selectEntries(state).virtualCategories;
export const selectVirtualMarketInfosMap = (state: RootState) => selectEntries(state).virtualMarketInfosMap;
