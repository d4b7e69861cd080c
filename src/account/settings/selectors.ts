import type { RootState } from '@/core/store';
import { LayoutTheme } from '@/core/wire';
import { initialState, type UserSettings } from './slice';

const selectData = (state: RootState) => (state.settingsProvider ?? initialState).data;

export const selectSettingsData = (state: RootState) => selectData(state).entry;
/** @kept Not used by this app, but by other apps that share this code and show when settings are loading. */
export const selectSettingsDataFetchItem = (state: RootState) => selectData(state).fetchItem;

export const selectSettingsDataProp = <Name extends keyof UserSettings>(state: RootState, name: Name) =>
  selectSettingsData(state)?.[name];

/** @kept Not used by this app, but by other apps that share this code and take the theme from the server's settings. */
export const selectUserSettingLayoutTheme = (state: RootState) => {
  const theme = selectSettingsDataProp(state, 'layoutTheme');
  return theme && theme !== LayoutTheme.Unknown ? theme : LayoutTheme.Light;
};

/** @kept Not used by this app, but by other apps that share this code and use the older selector names. */
export {
  selectSettingsData as getSettingsData,
  selectSettingsDataFetchItem as getSettingsDataFetchItem,
  selectSettingsDataProp as getSettingsDataProp,
  selectUserSettingLayoutTheme as getUserSettingLayoutTheme,
};
