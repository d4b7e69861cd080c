import { createSelector } from '@reduxjs/toolkit';
import {
  createSlice,
  type PayloadAction,
  type RootState,
  useAppSelector,
  useInjectReducer,
} from '@/core/store';
import { defaultConfig } from './default-config';
import { type FeatureFlagName, getIsFeatureFlagEnabled } from './feature-flags';
import type { GlobalConfig } from './global-config';

type Config = typeof defaultConfig & Partial<Omit<GlobalConfig, keyof typeof defaultConfig>>;

interface ConfigState {
  config: Config;
  configLoaded: boolean;
}

declare module '@/core/store/root-state' {
  interface RootState {
    configProvider: ConfigState;
  }
}

const initialState: ConfigState = { config: defaultConfig, configLoaded: false };

export const { actions: configProviderActions, reducer: configProviderReducer } = createSlice({
  name: 'configProvider',
  initialState,
  reducers: {
    /** Replaces only the values that the new configuration defines. */
    setConfig: (state, { payload }: PayloadAction<{ config: Partial<Config> }>) => {
      const given = Object.entries(payload.config).filter(
        ([, value]) => value !== undefined && value !== null,
      );
      Object.assign(state.config, Object.fromEntries(given));
      state.configLoaded = true;
    },
  },
});

export const useConfigProvider = () =>
  useInjectReducer({ key: 'configProvider', reducer: configProviderReducer });

export const selectConfig = (state: RootState) => state.configProvider.config;
/** @kept Not used by this app, but by a separate web client, which shares this code. */
export const selectConfigLoaded = (state: RootState) => state.configProvider.configLoaded;
export const selectApiBasePath = (state: RootState) => selectConfig(state).API_URL;
export const selectFeatureFlags = (state: RootState) => selectConfig(state).FEATURE_FLAGS;
/** @kept Not used by this app, but by a separate web client. This app reads `buildConfig.DEVELOPMENT`. */
export const selectIsDevelopment = (state: RootState) => selectConfig(state).isDevelopment;
/** @kept Not used by this app. Returns the date since which the names of teams contain their type, such as "(U21)". */
export const selectCompetitorsRenameDate = (state: RootState) =>
  selectConfig(state).DATE_OF_SB_COMPETITORS_RENAME;

export const selectCompetitorRenameConfig = createSelector([selectConfig], (config) => ({
  renameDate: config.DATE_OF_SB_COMPETITORS_RENAME,
  isNewSbCompetitorsNameEnabled: getIsFeatureFlagEnabled({
    featureFlags: config.FEATURE_FLAGS,
    featureFlagName: 'NEW_SB_COMPETITORS_NAME_ENABLED',
  }),
}));

/** Returns the address of the stream that reports an account's balance. */
export const selectSseConfiguration = (state: RootState, accountId?: string | number) =>
  accountId ? `${selectApiBasePath(state)}/accounts/${encodeURIComponent(accountId)}/updates` : undefined;

/** @kept Not used by this app, but by a separate web client. Returns whether a feature flag is on. */
export const useFeatureFlag = (featureFlagName: FeatureFlagName) =>
  useAppSelector((state) =>
    getIsFeatureFlagEnabled({ featureFlags: selectFeatureFlags(state), featureFlagName }),
  );
