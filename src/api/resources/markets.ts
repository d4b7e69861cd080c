import { itemList } from '../models/lists';
import {
  marketCategory,
  marketDefinition,
  marketGroupDefinition,
  outcomeCategory,
  virtualCategory,
} from '../models/markets';
import { answer, get } from '../request/operation';
import { resource } from '../request/resource';
import { locale } from './values';

export class MarketsApi extends resource({
  getMarkets: get('/markets', { locale }, answer(itemList(marketDefinition))),
}) {}

export class MarketCategoriesApi extends resource({
  getMarketCategories: get('/market-categories', { locale }, answer(itemList(marketCategory))),
}) {}

export class MarketGroupsApi extends resource({
  getMarketGroups: get('/market-groups', { locale }, answer(itemList(marketGroupDefinition))),
}) {}

export class OutcomeCategoriesApi extends resource({
  getOutcomeCategories: get('/outcome-categories', { locale }, answer(itemList(outcomeCategory))),
}) {}

export class VirtualCategoriesApi extends resource({
  getVirtualCategories: get('/virtual-categories', { locale }, answer(itemList(virtualCategory))),
}) {}

export class OutcomesApi extends resource({
  getOutcomesParameters: get('/outcomes/parameters', {}),
}) {}
