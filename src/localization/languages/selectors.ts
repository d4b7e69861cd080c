import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { initialState } from './slice';

/**
 * @kept Not used by this app, but by other apps that share this code and show when the list of languages is loading.
 */
export const selectLanguagesFetchItems = (state: RootState) => state.languagesProvider.fetchItems;

/** Returns the code of the language in which the server sends its texts. Empty until the app has chosen a language. */
export const selectCurrentLangCode = (state: RootState) =>
  state.languagesProvider.currentLangCode || initialState.currentLangCode || '';

/** The languages in which the server can send texts, by their codes, such as "en". */
export const selectLanguages = (state: RootState) => state.languagesProvider.languages;
/**
 * @kept Not used by this app, but by other apps that share this code and let users choose a language from the server's
 * list.
 */
export const selectCurrentLanguage = (state: RootState) =>
  selectLanguages(state)[selectCurrentLangCode(state)];
/**
 * @kept Not used by this app, but by other apps that share this code and let users choose a language from the server's
 * list.
 */
export const selectLanguagesList = createSelector([selectLanguages], (languages) => Object.values(languages));
