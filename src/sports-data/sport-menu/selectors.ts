import type { RootState } from '@/core/store';
import { initialState } from './slice';

const selectSlice = (state: RootState) => state.headerSportsMenuContainer ?? initialState;

export const selectCurrentOutcomeTab = (state: RootState, { isLive }: { isLive?: boolean }) =>
  selectSlice(state)[isLive ? 'live' : 'line'].currentOutcomeTab;

export const selectCurrentFavoritesOutcomeTab = (state: RootState) =>
  selectSlice(state).favorites.currentOutcomeTab;

export const selectCurrentMainPageOutcomeTab = (state: RootState) =>
  selectSlice(state).mainPage.currentOutcomeTab;

export const getSelectedOutcomesGroupId = (state: RootState, eventId: number) =>
  selectSlice(state).selectedOutcomesGroup[eventId]?.id;
