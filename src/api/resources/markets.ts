import type { ItemList } from '../models/lists';
import type {
  MarketCategory,
  MarketDefinition,
  MarketGroupDefinition,
  OutcomeCategory,
  VirtualCategory,
} from '../models/markets';
import { answer, get } from '../request/operation';
import { resource } from '../request/resource';
import { locale } from './values';

export class MarketsApi extends resource({
  getMarkets: get('/markets', { locale }, answer<ItemList<MarketDefinition>>()),
}) {}

export class MarketCategoriesApi extends resource({
  getMarketCategories: get('/market-categories', { locale }, answer<ItemList<MarketCategory>>()),
}) {}

export class MarketGroupsApi extends resource({
  getMarketGroups: get('/market-groups', { locale }, answer<ItemList<MarketGroupDefinition>>()),
}) {}

export class OutcomeCategoriesApi extends resource({
  getOutcomeCategories: get('/outcome-categories', { locale }, answer<ItemList<OutcomeCategory>>()),
}) {}

export class VirtualCategoriesApi extends resource({
  getVirtualCategories: get('/virtual-categories', { locale }, answer<ItemList<VirtualCategory>>()),
}) {}

export class OutcomesApi extends resource({
  getOutcomesParameters: get('/outcomes/parameters', {}),
}) {}
