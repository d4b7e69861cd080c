import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { initialState } from './slice';

/** @kept */
export const selectLanguagesFetchItems = (state: RootState) => state.languagesProvider.fetchItems;

/** What requests send as their locale; empty until the language is settled. */
export const selectCurrentLangCode = (state: RootState) =>
  state.languagesProvider.currentLangCode || initialState.currentLangCode || '';

/** The server's by their codes, which need not be those of the interface. */
export const selectLanguages = (state: RootState) => state.languagesProvider.languages;
/** @kept What the server tells of the current one. */
export const selectCurrentLanguage = (state: RootState) =>
  selectLanguages(state)[selectCurrentLangCode(state)];
/** @kept */
export const selectLanguagesList = createSelector([selectLanguages], (languages) => Object.values(languages));
