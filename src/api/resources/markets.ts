import { itemList } from '../models/lists';
import {
  marketCategory,
  marketDefinition,
  marketGroupDefinition,
  outcomeCategory,
  virtualCategory,
} from '../models/markets';
import { get } from '../request/operation';
import { publicResource } from '../request/resource';
import { locale } from './values';

export class MarketsApi extends publicResource({
  getMarkets: get('/markets', { locale }, itemList(marketDefinition)),
}) {}

export class MarketCategoriesApi extends publicResource({
  getMarketCategories: get('/market-categories', { locale }, itemList(marketCategory)),
}) {}

export class MarketGroupsApi extends publicResource({
  getMarketGroups: get('/market-groups', { locale }, itemList(marketGroupDefinition)),
}) {}

export class OutcomeCategoriesApi extends publicResource({
  getOutcomeCategories: get('/outcome-categories', { locale }, itemList(outcomeCategory)),
}) {}

export class VirtualCategoriesApi extends publicResource({
  getVirtualCategories: get('/virtual-categories', { locale }, itemList(virtualCategory)),
}) {}

/**
 * @kept Not used by this app, but by other apps that share this code and load the parameters that outcomes can have,
 * such as the total in "over 2.5".
 */
export class OutcomesApi extends publicResource(
  {
    getOutcomesParameters: get('/outcomes/parameters', {}),
  },
  { isShared: false },
) {}
