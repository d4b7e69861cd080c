import type { CategoryMarketInfo, MarketCategory } from '@/api/models/markets';
import { toIdsArray, toIdsMap } from '@/core/store';
import type { ReferenceEntries } from './entries';

/**
 * @kept Not used by this app, but by other apps that share this code. Returns a map of maps: the first key is the id of
 * a titled section of event pages ("category"), and the second is the id of a market in it.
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
