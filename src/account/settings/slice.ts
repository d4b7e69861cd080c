import { accountProviderActions } from '@/account/provider/slice';
import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import type { ClientSettingsUpdate } from '@/api/models/account';
import { createSlice, type PayloadAction } from '@/core/store';
import { LayoutTheme } from '@/core/wire';

/** The user's settings for the interface, such as the theme, as the server stores them. */
export type UserSettings = ClientSettingsUpdate;

interface SettingsState {
  data: { entry?: UserSettings; fetchItem: RequestState };
}

declare module '@/core/store/root-state' {
  interface RootState {
    settingsProvider: SettingsState;
  }
}

export const sliceKey = 'settingsProvider';

export const initialState: SettingsState = { data: { fetchItem: requestInitialState } };

/** The settings of a guest who hasn't changed any. */
export const DEFAULT_SETTINGS: UserSettings = {
  liveInitiallyDisplayed: false,
  layoutTheme: LayoutTheme.Light,
  balanceHidden: false,
  onboardPassed: false,
};

const start = ({ data: { fetchItem } }: SettingsState) => {
  fetchItem.loading = true;
  fetchItem.error = null;
};

const end = ({ data: { fetchItem } }: SettingsState, error: ErrorPayload | null = null) => {
  fetchItem.loading = false;
  fetchItem.error = error;
};

export const { actions: settingsProviderActions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    getSettingsData: start,
    getSettingsDataSuccess: (state, { payload }: PayloadAction<UserSettings>) => {
      end(state);
      state.data.entry = payload;
    },
    getSettingsDataError: (state, { payload }: PayloadAction<ErrorPayload>) => end(state, payload),

    setSettingsData: (state, _action: PayloadAction<UserSettings>) => start(state),
    setSettingsDataSuccess: (state, { payload }: PayloadAction<UserSettings>) => {
      end(state);
      if (state.data.entry) Object.assign(state.data.entry, payload);
    },
    setSettingsDataError: (state, { payload }: PayloadAction<ErrorPayload>) => end(state, payload),
  },
  extraReducers: (builder) =>
    builder.addCase(accountProviderActions.resetUser, () => ({
      data: { ...initialState.data, entry: DEFAULT_SETTINGS },
    })),
});
