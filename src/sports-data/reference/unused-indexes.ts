import type { CategoryMarketInfo, MarketCategory } from '@/api/models/markets';
import { toIdsArray, toIdsMap } from '@/core/store';
import type { ReferenceEntries } from './entries';

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the markets in each titled section of
 * event pages ("category"), first by the id of the section, then by their own id.
 */
export const computeCategoryMarketInfosByMarketCategoriesMap = (
  categories: readonly Pick<MarketCategory, 'id' | 'orderedMarkets'>[],
): Record<number, Record<number, CategoryMarketInfo>> =>
  Object.fromEntries(categories.map(({ id, orderedMarkets }) => [id, toIdsMap(orderedMarkets)]));

/**
 * @kept Not used by this app, but by other apps that share this code, where the server marks important ("top") events
 * by several labels ("tags"). Returns the ids of the labels with these names. `names` must be in capitals.
 */
export const getTopTagIds = (tags: ReferenceEntries['entityTags'], names: readonly string[]) =>
  toIdsArray(
    Object.values(tags).filter(({ name }) => names.includes(name.toUpperCase())),
    'id',
  );
