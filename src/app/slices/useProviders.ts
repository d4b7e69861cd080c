import { useRefusedUserRenewal } from '@/account/auth';
import { useCaptchaProvider } from '@/account/captcha';
import { usePasswordOutcome } from '@/account/password/outcome';
import { useAccountProvider } from '@/account/provider';
import { useSettingsProvider } from '@/account/settings';
import { useBasketProvider } from '@/bet-slip';
import { useBetsHistoryProvider } from '@/bets-history';
import { CoreConfiguration, useConfigProvider } from '@/core/config';
import { useNativeStorageProvider } from '@/core/storage';
import { useLineProvider } from '@/event-lists/line';
import { useLiveProvider } from '@/event-lists/live';
import { useMainPageProvider } from '@/event-lists/main-page';
import { useLanguagesProvider } from '@/localization/languages';
import { useBalanceProvider } from '@/payments';
import { useResultsProvider } from '@/results/provider';
import { useEventResultsProviderV2 } from '@/results/provider-v2';
import { useBroadcastProvider } from '@/sports-data/broadcasts';
import { useSportCountersProvider } from '@/sports-data/counters';
import { useEventsProvider } from '@/sports-data/events';
import { useFavouritesProvider } from '@/sports-data/favourites';
import { useLogosProvider } from '@/sports-data/logos';
import { useOpenEventContainers } from '@/sports-data/open-event';
import { usePlayersProvider } from '@/sports-data/players';
import { useCommonDataProvider } from '@/sports-data/reference';
import { useSearchProvider } from '@/sports-data/search';
import { useHeaderSportsMenuContainer } from '@/sports-data/sport-menu';

const getEventSource: CoreConfiguration['sseBuilder']['createInstance'] = (...request) =>
  CoreConfiguration.getInstance().sseBuilder.createInstance(...request);

/** Registers every feature's slice and workflow while the root is drawn: its first effects need them. */
export const useProviders = () => {
  useNativeStorageProvider();
  useConfigProvider();
  useLanguagesProvider();
  useCommonDataProvider();
  useSportCountersProvider();
  useEventsProvider();
  useRefusedUserRenewal();
  useAccountProvider({ getEventSource });
  useHeaderSportsMenuContainer();
  useFavouritesProvider();
  useSearchProvider();
  useSettingsProvider();
  useMainPageProvider();
  usePlayersProvider();
  useBasketProvider();
  useBetsHistoryProvider();
  useLineProvider();
  usePasswordOutcome();
  useCaptchaProvider();
  useLiveProvider();
  useLogosProvider();
  useBroadcastProvider();
  useOpenEventContainers();
  useBalanceProvider();
  useResultsProvider();
  useEventResultsProviderV2();
};
