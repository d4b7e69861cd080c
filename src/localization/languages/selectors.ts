import type { RootState } from '@/core/store';
import { initialState } from './slice';

export const selectLanguagesFetchItems = (state: RootState) => state.languagesProvider.fetchItems;

/** What requests send as their locale; empty until the language is settled. */
export const selectCurrentLangCode = (state: RootState) =>
  state.languagesProvider.currentLangCode || initialState.currentLangCode || '';
