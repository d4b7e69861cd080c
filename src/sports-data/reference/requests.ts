import {
  ApiManager,
  CurrenciesApi,
  EntityTagsApi,
  EventProbabilitiesApi,
  MarketCategoriesApi,
  MarketGroupsApi,
  MarketsApi,
  MatchPhasesApi,
  OutcomeCategoriesApi,
  SportsApi,
  SystemCurrenciesApi,
  VirtualCategoriesApi,
} from '@/api';
import type { ReferenceListName, ReferenceLists } from './entries';

type ListResponse<Name extends ReferenceListName> = Promise<{ data: ReferenceLists[Name] }>;

/** Functions that request each reference list, such as the list of sports, with names in the given language. */
export const referenceRequests: {
  [Name in ReferenceListName]: (
    request: { locale: string },
    options: { signal?: AbortSignal },
  ) => ListResponse<Name>;
} = {
  sports: (request, options) => ApiManager.getApi(SportsApi).getSports(request, options),
  outcomeCategories: (request, options) =>
    ApiManager.getApi(OutcomeCategoriesApi).getOutcomeCategories(request, options),
  markets: (request, options) => ApiManager.getApi(MarketsApi).getMarkets(request, options),
  currencies: (request, options) => ApiManager.getApi(CurrenciesApi).getCurrencies(request, options),
  marketCategories: (request, options) =>
    ApiManager.getApi(MarketCategoriesApi).getMarketCategories(request, options),
  marketGroups: (request, options) => ApiManager.getApi(MarketGroupsApi).getMarketGroups(request, options),
  systemCurrencies: (request, options) =>
    ApiManager.getApi(SystemCurrenciesApi).getSystemCurrencies(request, options),
  matchPhases: (request, options) => ApiManager.getApi(MatchPhasesApi).getMatchPhases(request, options),
  hotProbabilitiesGroups: (_, options) =>
    ApiManager.getApi(EventProbabilitiesApi).getHotProbabilityGroups(options),
  entityTags: (_, options) => ApiManager.getApi(EntityTagsApi).getEntityTags(options),
  virtualCategories: (request, options) =>
    ApiManager.getApi(VirtualCategoriesApi).getVirtualCategories(request, options),
};
