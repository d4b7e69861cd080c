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

/** For each kind of event list, reads and changes the market that the user has selected, such as totals. */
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
    // A market that is selected for favourites also applies to the list of upcoming events.
    setTab: (tab: Tab) => [
      actions.setCurrentFavoritesOutcomesTab({ mainOutcomesType: tab }),
      setLineTab(tab),
    ],
  },
};
