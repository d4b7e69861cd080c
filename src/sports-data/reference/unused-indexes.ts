import type { CategoryMarketInfo, MarketCategory } from '@/api/models/markets';
import { toIdsArray, toIdsMap } from '@/core/store';
import type { ReferenceEntries } from './entries';

/** @kept The places where each market category shows markets: by the category's id, then by their own. */
export const computeCategoryMarketInfosByMarketCategoriesMap = (
  categories: readonly Pick<MarketCategory, 'id' | 'orderedMarkets'>[],
): Record<number, Record<number, CategoryMarketInfo>> =>
  Object.fromEntries(categories.map(({ id, orderedMarkets }) => [id, toIdsMap(orderedMarkets)]));

/** @kept The tags that bear one of the names, which are given in capitals, in the order of their ids. */
export const getTopTagIds = (tags: ReferenceEntries['entityTags'], names: readonly string[]) =>
  toIdsArray(
    Object.values(tags).filter(({ name }) => names.includes(name.toUpperCase())),
    'id',
  );
