import type { VirtualCategory, VirtualMarket } from '@/api/models/markets';
import { toIdsArray } from '@/core/store';
import type { NameTemplateFlags, VirtualMarketPlace, VirtualMarketsInfo } from '../vocabulary/outcome-types';
import { shouldCustomizeName } from '../vocabulary/should-customize-name';
import { appendTo, toOrderedEntries } from './indexing';

const withTemplateFlags = (market: VirtualMarket): VirtualMarket & NameTemplateFlags => ({
  ...market,
  shouldCustomizeGroupName: shouldCustomizeName(market.outcomesGroup.name),
  shouldCustomizeOutcomeName:
    market.outcomeCustomizations?.some(({ name, shortName }) => shouldCustomizeName(name || shortName)) ??
    false,
});

export const virtualCategoriesToStoreV2 = (categories: readonly VirtualCategory[]) => {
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

export const virtualCategoriesToStore = (categories: readonly VirtualCategory[]) => {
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
