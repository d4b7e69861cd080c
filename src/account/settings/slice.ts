import { accountProviderActions } from '@/account/provider/slice';
import {
  type ErrorPayload,
  endRequest,
  type RequestState,
  requestInitialState,
  startRequest,
} from '@/api/errors';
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

export const { actions: settingsProviderActions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    getSettingsData: ({ data }) => startRequest(data.fetchItem),
    getSettingsDataSuccess: ({ data }, { payload }: PayloadAction<UserSettings>) => {
      endRequest(data.fetchItem);
      data.entry = payload;
    },
    getSettingsDataError: ({ data }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(data.fetchItem, payload),

    setSettingsData: ({ data }, _action: PayloadAction<UserSettings>) => startRequest(data.fetchItem),
    setSettingsDataSuccess: ({ data }, { payload }: PayloadAction<UserSettings>) => {
      endRequest(data.fetchItem);
      if (data.entry) Object.assign(data.entry, payload);
    },
    setSettingsDataError: ({ data }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(data.fetchItem, payload),
  },
  extraReducers: (builder) =>
    builder.addCase(accountProviderActions.resetUser, () => ({
      data: { ...initialState.data, entry: DEFAULT_SETTINGS },
    })),
});
