import { useCallback } from 'react';
import { useInject } from '@/core/ioc';
import { HomeNavigatorScreenName, INavigationServiceTid, SportTabScreenName } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import type { HotProbabilityMarketType } from '@/core/wire';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { HOT_PROBS_MARKETS_OUTCOMES_MAP } from '@/sports-data/vocabulary';
import { OUTCOME_TABS } from '../market-tabs/outcome-tabs';
import { useShowFirstEventTab } from './useShowFirstEventTab';

const { HomeLiveEvent, HomeLineEvent } = HomeNavigatorScreenName;
const { LiveEvent, LineEvent } = SportTabScreenName;

type EventRoute = typeof HomeLiveEvent | typeof HomeLineEvent | typeof LiveEvent | typeof LineEvent;
type GetRoute = (isLive: boolean, isSearch: boolean) => EventRoute;

/** The screen on which an event opens, depending on the list in which the user tapped it. */
const ROUTES: Record<EPageEvent, GetRoute> = {
  [EPageEvent.MainPageEvent]: (isLive) => (isLive ? HomeLiveEvent : HomeLineEvent),
  [EPageEvent.SportPageLiveEvent]: () => LiveEvent,
  [EPageEvent.SportPageLineEvent]: (_isLive, isSearch) => (isSearch ? HomeLineEvent : LineEvent),
  [EPageEvent.SportPageFavoriteEvents]: (isLive) => (isLive ? LiveEvent : LineEvent),
};

const useOpenEvent = (getRoute: GetRoute) => {
  const showFirstTab = useShowFirstEventTab();
  const navigation = useInject(INavigationServiceTid);
  return useCallback(
    (eventId: number, isLive: boolean) => {
      showFirstTab(eventId);
      const route = getRoute(isLive, !!navigation.params.isSearch);
      navigation.navigate(route, { eventId });
    },
    [showFirstTab, navigation, getRoute],
  );
};

/**
 * Each sport has its own list of events. When the user selects another market, such as totals, only the visible list
 * re-renders. Returns true if the list of `sportId` needn't re-render.
 */
export const isEqualLiveSportId = (
  previousTab: HotProbabilityMarketType,
  nextTab: HotProbabilityMarketType,
  sportId?: number,
  shownSportId?: number,
) => sportId !== shownSportId || previousTab === nextTab;

/**
 * Returns the props that all cards of a list share. `sportId` is the sport of this list, and `shownSportId` is the
 * sport whose list is visible. When the user selects another market, only the visible list re-renders at once. Hidden
 * lists re-render when the user swipes to them.
 */
export const useEventCardProps = (owner: EPageEvent, sportId?: number, shownSportId?: number) => {
  const currentOutcomeTab = useAppSelector(OUTCOME_TABS[owner].selectTab, (previous, next) =>
    isEqualLiveSportId(previous, next, sportId, shownSportId),
  );
  const onPressCell = useOpenEvent(ROUTES[owner]);
  return { eventCardData: HOT_PROBS_MARKETS_OUTCOMES_MAP[currentOutcomeTab], onPressCell };
};
