import type { MarketGroupDefinition } from '@/api/models/markets';
import { createSlice, type PayloadAction } from '@/core/store';
import { HotProbabilityMarketType } from '@/core/wire';

interface OutcomeTab {
  /**
   * The market that the user has selected above a list, such as the list of live events. The list shows the odds of
   * this market.
   */
  currentOutcomeTab: HotProbabilityMarketType;
}

interface HeaderSportsMenuState {
  line: OutcomeTab;
  live: OutcomeTab;
  favorites: OutcomeTab;
  mainPage: OutcomeTab;
  /**
   * The group of markets that the user has chosen on the page of an event, such as "Goals", by event id. Null means all
   * markets.
   */
  selectedOutcomesGroup: Record<number, MarketGroupDefinition | null>;
}

declare module '@/core/store/root-state' {
  interface RootState {
    headerSportsMenuContainer: HeaderSportsMenuState;
  }
}

export const sliceKey = 'headerSportsMenuContainer';

const firstTab: OutcomeTab = { currentOutcomeTab: HotProbabilityMarketType.MatchWinnerX3 };

export const initialState: HeaderSportsMenuState = {
  line: firstTab,
  live: firstTab,
  favorites: firstTab,
  mainPage: firstTab,
  selectedOutcomesGroup: {},
};

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    setCurrentOutcomeTab: (
      state,
      { payload }: PayloadAction<{ mainOutcomeType: HotProbabilityMarketType; isLive?: boolean }>,
    ) => {
      state[payload.isLive ? 'live' : 'line'].currentOutcomeTab = payload.mainOutcomeType;
    },
    setCurrentMainPageOutcomesTab: (
      { mainPage },
      { payload }: PayloadAction<{ mainOutcomesType: HotProbabilityMarketType }>,
    ) => {
      mainPage.currentOutcomeTab = payload.mainOutcomesType;
    },
    setCurrentFavoritesOutcomesTab: (
      { favorites },
      { payload }: PayloadAction<{ mainOutcomesType: HotProbabilityMarketType }>,
    ) => {
      favorites.currentOutcomeTab = payload.mainOutcomesType;
    },
    setSelectedOutcomesGroup: (
      { selectedOutcomesGroup },
      { payload }: PayloadAction<{ eventId: number; marketGroup: MarketGroupDefinition | null }>,
    ) => {
      selectedOutcomesGroup[payload.eventId] = payload.marketGroup;
    },
  },
});

export const { actions: headerSportsMenuContainerActions, reducer } = slice;
