import { CoreConfiguration, getApiUrl } from '@/core/config';
import type { ApiClass, BaseAPI } from './request/base-api';
import { Configuration } from './request/configuration';
import {
  AccountsApi,
  CaptchaProvidersApi,
  ControlQuestionsApi,
  ProfilesApi,
  VerificationsApi,
} from './resources/account';
import { BasketsApi, BetsApi } from './resources/bets';
import { BroadcastApi } from './resources/broadcasts';
import { BannersApi, MessagesApi } from './resources/content';
import { LoyaltyApi } from './resources/coupons';
import { EntityTagsApi, EventProbabilitiesApi, EventsApi, EventTagsApi } from './resources/events';
import { FavoriteEventsApi } from './resources/favourites';
import { GameVendorSettingsApi, VirtualGamesApi } from './resources/games';
import {
  MarketCategoriesApi,
  MarketGroupsApi,
  MarketsApi,
  OutcomeCategoriesApi,
  VirtualCategoriesApi,
} from './resources/markets';
import { PaymentMethodGroupsApi, PaymentsApi, WithdrawalsApi } from './resources/payments';
import {
  CurrenciesApi,
  LanguagesApi,
  LogosApi,
  MatchPhasesApi,
  PlayersApi,
  SportsApi,
  SportsCountersApi,
  SystemCurrenciesApi,
} from './resources/reference';
import { EventResultsApi } from './resources/results';
import { SearchApi, TournamentsApi } from './resources/tournaments';

// Instances are stored by class rather than by class name, because a minifier may give two classes the same name.

/** Classes for data of the signed-in user. Their requests carry credentials. */
const privateApis = new Set<ApiClass<BaseAPI>>([
  ProfilesApi,
  AccountsApi,
  VirtualGamesApi,
  BetsApi,
  LoyaltyApi,
  ControlQuestionsApi,
  PaymentsApi,
  WithdrawalsApi,
  VerificationsApi,
  BasketsApi,
  BroadcastApi,
  FavoriteEventsApi,
  MessagesApi,
  EventsApi,
]);

const publicApis = new Set<ApiClass<BaseAPI>>([
  SportsApi,
  OutcomeCategoriesApi,
  MarketsApi,
  CurrenciesApi,
  MarketCategoriesApi,
  MarketGroupsApi,
  EventTagsApi,
  EntityTagsApi,
  SystemCurrenciesApi,
  MatchPhasesApi,
  EventProbabilitiesApi,
  BannersApi,
  PaymentMethodGroupsApi,
  SearchApi,
  LogosApi,
  TournamentsApi,
  PlayersApi,
  SportsCountersApi,
  LanguagesApi,
  GameVendorSettingsApi,
  EventResultsApi,
  CaptchaProvidersApi,
  VirtualCategoriesApi,
]);

const apis = new Map<ApiClass<BaseAPI>, BaseAPI>();

function buildApi<Api extends BaseAPI>(Class: ApiClass<Api>) {
  const configuration = new Configuration({
    basePath: getApiUrl(),
    ...(privateApis.has(Class) && { baseOptions: { withCredentials: true } }),
  });
  return CoreConfiguration.getInstance().apiBuilder.build(Class, configuration);
}

export const ApiManager = {
  /** Returns the shared instance of a class that features use. Any other class gets a new instance for each call. */
  getApi<Api extends BaseAPI>(Class: ApiClass<Api>): Api {
    const existing = apis.get(Class);
    if (existing instanceof Class) return existing;
    const api = buildApi(Class);
    if (privateApis.has(Class) || publicApis.has(Class)) apis.set(Class, api);
    return api;
  },
};
