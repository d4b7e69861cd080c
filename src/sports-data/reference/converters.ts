import type { VirtualCategory, VirtualMarket } from '@/api/models/markets';
import { toIdsArray, toIdsMap } from '@/core/store';
import { MainOutcomeTypes } from '../vocabulary';
import type {
  CategoryMarketPlace,
  NameTemplateFlags,
  VirtualMarketPlace,
  VirtualMarketsInfo,
} from '../vocabulary/outcome-types';
import { shouldCustomizeName } from '../vocabulary/should-customize-name';
import type {
  OrderedEntries,
  ReferenceEntries,
  ReferenceItems,
  ReferenceListName,
  ReferenceLists,
} from './entries';

const appendTo = <Item>(lists: Record<number, Item[]>, id: number, item: Item) => {
  lists[id] ??= [];
  lists[id].push(item);
};

/**
 * Returns the ids in the order of the list. Removes duplicates, because screens use the ids as React keys, which must
 * be unique.
 */
const toOrder = (items: readonly { id: number }[]) => [...new Set(toIdsArray(items, 'id'))];

const toOrderedEntries = <Item extends { id: number }>(items: readonly Item[]): OrderedEntries<Item> => ({
  entries: toIdsMap(items),
  sortedIds: toOrder(items),
});

const withTemplateFlags = (market: VirtualMarket): VirtualMarket & NameTemplateFlags => ({
  ...market,
  shouldCustomizeGroupName: shouldCustomizeName(market.outcomesGroup.name),
  shouldCustomizeOutcomeName:
    market.outcomeCustomizations?.some(({ name, shortName }) => shouldCustomizeName(name || shortName)) ??
    false,
});

const virtualCategoriesToStoreV2 = (categories: readonly VirtualCategory[]) => {
  const vMarketsInfo: VirtualMarketsInfo = {};
  const vMarketIdsByMarket: Record<number, number[]> = {};
  for (const { id: vCategoryId, orderedVirtualMarkets } of categories) {
    for (const market of orderedVirtualMarkets) {
      vMarketsInfo[market.id] = { ...withTemplateFlags(market), vCategoryId };
      appendTo(vMarketIdsByMarket, market.filteredBy.marketId, market.id);
    }
  }
  const infos = categories.map(({ id, name, sportIds, orderedVirtualMarkets }) => ({
    id,
    name,
    sportIds: new Set(sportIds),
    orderedVirtualMarketIds: toIdsArray(orderedVirtualMarkets, 'id'),
  }));
  return { vCategoriesInfo: toOrderedEntries(infos), vMarketsInfo, vMarketIdsByMarket };
};

const virtualCategoriesToStore = (categories: readonly VirtualCategory[]) => {
  const virtualMarketInfosMap: Record<number, VirtualMarketPlace[]> = {};
  for (const category of categories) {
    for (const market of category.orderedVirtualMarkets) {
      appendTo(virtualMarketInfosMap, market.filteredBy.marketId, {
        market: withTemplateFlags(market),
        category,
      });
    }
  }
  const ordered = categories.map((category) => ({
    ...category,
    orderedMarketsIds: toIdsArray(category.orderedVirtualMarkets, 'id'),
  }));
  return { virtualCategories: toOrderedEntries(ordered), virtualMarketInfosMap };
};

type Items<Name extends ReferenceListName> = readonly ReferenceItems[Name][];

const sportsToStore = (sports: Items<'sports'>) => {
  const sportIdsByGenericSportId: Record<number, number[]> = {};
  for (const { id, genericSportId } of sports) {
    if (typeof genericSportId === 'number') appendTo(sportIdsByGenericSportId, genericSportId, id);
  }
  return { sports: toIdsMap(sports), sportsIdsOrder: toOrder(sports), sportIdsByGenericSportId };
};

const mainOutcomeCodes = new Set<string>(Object.values(MainOutcomeTypes));

const marketsToStore = (markets: Items<'markets'>) => {
  const types = markets.flatMap(({ orderedOutcomeTypes }) => orderedOutcomeTypes);
  const mainOutcomeTypes: Record<string, number> = {};
  for (const { code, id } of types) if (mainOutcomeCodes.has(code)) mainOutcomeTypes[code] ??= id;
  return { markets: toIdsMap(markets), outcomeTypes: toIdsMap(types), mainOutcomeTypes };
};

const marketCategoriesToStore = (categories: Items<'marketCategories'>) => {
  const categoryMarketInfosMap: Record<number, CategoryMarketPlace[]> = {};
  for (const { id, sportIds, orderedMarkets } of categories) {
    for (const categoryMarketInfo of orderedMarkets) {
      appendTo(categoryMarketInfosMap, categoryMarketInfo.marketId, {
        categoryMarketInfo,
        marketCategory: { id, sportIds },
      });
    }
  }
  const ordered = categories.map((category) => ({
    ...category,
    orderedMarketsIds: toIdsArray(category.orderedMarkets, 'id'),
  }));
  return { marketCategories: toOrderedEntries(ordered), categoryMarketInfosMap };
};

type Converters = { [Name in ReferenceListName]: (items: Items<Name>) => Partial<ReferenceEntries> };

/** Functions that convert lists from the server for the store. For example, the store keeps sports by their id. */
const converters: Converters = {
  sports: sportsToStore,
  outcomeCategories: (items) => ({ outcomeCategories: toIdsMap(items) }),
  markets: marketsToStore,
  currencies: (items) => ({ currencies: toIdsMap(items) }),
  marketCategories: marketCategoriesToStore,
  marketGroups: (items) => ({ marketGroups: toOrderedEntries(items) }),
  systemCurrencies: (items) => ({
    systemCurrencies: toIdsMap(items.map((item) => ({ ...item, id: item.currency.id }))),
  }),
  matchPhases: (items) => ({ matchPhases: toIdsMap(items) }),
  hotProbabilitiesGroups: (items) => ({
    hotProbabilitiesGroups: toIdsMap(
      items.map((group) => ({ ...group, sports: toIdsMap(group.sports, 'sportId') })),
    ),
  }),
  entityTags: (items) => ({ entityTags: toIdsMap(items) }),
  virtualCategories: virtualCategoriesToStore,
};

const convertersV2: Converters = { ...converters, virtualCategories: virtualCategoriesToStoreV2 };

/**
 * Converts lists from the server for the store. For example, the store keeps sports by their id. An empty list counts
 * as missing, so that the app requests it again.
 */
export const listsToStore = (
  lists: Partial<ReferenceLists>,
  { newOutcomesStruct = false } = {},
): Partial<ReferenceEntries> => {
  const table = newOutcomesStruct ? convertersV2 : converters;
  const convert = <Name extends ReferenceListName>(name: Name) => {
    const items = lists[name]?.items;
    return items?.length ? table[name](items) : {};
  };
  return Object.assign({}, ...(Object.keys(table) as ReferenceListName[]).map(convert));
};
