import { useCallback } from 'react';
import { useInject } from '@/core/ioc';
import { HomeNavigatorScreenName, INavigationServiceTid, SportTabScreenName } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { isEqualLiveSportId } from '@/sports-data/redraw-rules/sport-tabs';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { HOT_PROBS_MARKETS_OUTCOMES_MAP } from '@/sports-data/vocabulary';
import { OUTCOME_TABS } from '../market-tabs/outcome-tabs';
import { useShowFirstEventTab } from './useShowFirstEventTab';

const { HomeLiveEvent, HomeLineEvent } = HomeNavigatorScreenName;
const { LiveEvent, LineEvent } = SportTabScreenName;

type EventRoute = typeof HomeLiveEvent | typeof HomeLineEvent | typeof LiveEvent | typeof LineEvent;
type GetRoute = (isLive: boolean, isSearch: boolean) => EventRoute;

/** The screen that shows an event, by whose list it was tapped in. */
const ROUTES: Record<EPageEvent, GetRoute> = {
  [EPageEvent.MainPageEvent]: (isLive) => (isLive ? HomeLiveEvent : HomeLineEvent),
  [EPageEvent.SportPageLiveEvent]: () => LiveEvent,
  [EPageEvent.SportPageLineEvent]: (_isLive, isSearch) => (isSearch ? HomeLineEvent : LineEvent),
  [EPageEvent.SportPageFavoriteEvents]: (isLive) => (isLive ? LiveEvent : LineEvent),
};

/** What a tap on a card of the list does. */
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
 * What all cards of a list have in common. With the two sports, the list shows its old column until its sport is the
 * shown one: lists are drawn ahead of a swipe, and then change with nobody watching.
 */
export const useEventCardProps = (owner: EPageEvent, sportId?: number, shownSportId?: number) => {
  const currentOutcomeTab = useAppSelector(OUTCOME_TABS[owner].selectTab, (previous, next) =>
    isEqualLiveSportId(previous, next, sportId, shownSportId),
  );
  const onPressCell = useOpenEvent(ROUTES[owner]);
  return { eventCardData: HOT_PROBS_MARKETS_OUTCOMES_MAP[currentOutcomeTab], onPressCell };
};
