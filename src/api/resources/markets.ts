import { itemList } from '../models/lists';
import {
  marketCategory,
  marketDefinition,
  marketGroupDefinition,
  outcomeCategory,
  virtualCategory,
} from '../models/markets';
import { get } from '../request/operation';
import { resource } from '../request/resource';
import { locale } from './values';

export class MarketsApi extends resource({
  getMarkets: get('/markets', { locale }, itemList(marketDefinition)),
}) {}

export class MarketCategoriesApi extends resource({
  getMarketCategories: get('/market-categories', { locale }, itemList(marketCategory)),
}) {}

export class MarketGroupsApi extends resource({
  getMarketGroups: get('/market-groups', { locale }, itemList(marketGroupDefinition)),
}) {}

export class OutcomeCategoriesApi extends resource({
  getOutcomeCategories: get('/outcome-categories', { locale }, itemList(outcomeCategory)),
}) {}

export class VirtualCategoriesApi extends resource({
  getVirtualCategories: get('/virtual-categories', { locale }, itemList(virtualCategory)),
}) {}

/** @kept Not used by this app, but by other apps that share this code and list all outcome parameters. */
export class OutcomesApi extends resource({
  getOutcomesParameters: get('/outcomes/parameters', {}),
}) {}
