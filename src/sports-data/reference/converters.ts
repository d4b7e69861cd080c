import { toIdsArray, toIdsMap } from '@/core/store';
import { MainOutcomeTypes } from '../vocabulary';
import type { CategoryMarketPlace } from '../vocabulary/outcome-types';
import type { ReferenceEntries, ReferenceItems, ReferenceListName, ReferenceLists } from './entries';
import { appendTo, toOrder, toOrderedEntries } from './indexing';
import { virtualCategoriesToStore, virtualCategoriesToStoreV2 } from './virtual-categories';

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
