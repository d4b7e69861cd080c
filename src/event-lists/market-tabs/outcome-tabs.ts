import type { RootState } from '@/core/store';
import type { HotProbabilityMarketType } from '@/core/wire';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import {
  selectCurrentFavoritesOutcomeTab,
  selectCurrentMainPageOutcomeTab,
  selectCurrentOutcomeTab,
} from '@/sports-data/sport-menu/selectors';
import { headerSportsMenuContainerActions as actions } from '@/sports-data/sport-menu/slice';

type Tab = HotProbabilityMarketType;

const setLineTab = (mainOutcomeType: Tab) => actions.setCurrentOutcomeTab({ mainOutcomeType });

/**
 * The home page, live events, upcoming events and favourite events each have their own selected market, such as totals.
 * `selectTab` reads it, and `setTab` returns the actions that change it.
 */
export const OUTCOME_TABS = {
  [EPageEvent.MainPageEvent]: {
    selectTab: selectCurrentMainPageOutcomeTab,
    setTab: (mainOutcomesType: Tab) => [actions.setCurrentMainPageOutcomesTab({ mainOutcomesType })],
  },
  [EPageEvent.SportPageLiveEvent]: {
    selectTab: (state: RootState) => selectCurrentOutcomeTab(state, { isLive: true }),
    setTab: (mainOutcomeType: Tab) => [actions.setCurrentOutcomeTab({ mainOutcomeType, isLive: true })],
  },
  [EPageEvent.SportPageLineEvent]: {
    selectTab: (state: RootState) => selectCurrentOutcomeTab(state, { isLive: false }),
    setTab: (tab: Tab) => [setLineTab(tab)],
  },
  [EPageEvent.SportPageFavoriteEvents]: {
    selectTab: selectCurrentFavoritesOutcomeTab,
    // The market that the user selects for favourite events, such as totals, is also selected in the list of upcoming
    // events.
    setTab: (tab: Tab) => [
      actions.setCurrentFavoritesOutcomesTab({ mainOutcomesType: tab }),
      setLineTab(tab),
    ],
  },
};
