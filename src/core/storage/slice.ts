import { createSlice, type PayloadAction, type RootState } from '@/core/store';

/** Values from the device's storage, such as the access token, by their keys. Each value is a JSON text. */
type StoredTexts = Partial<Record<string, string>>;

interface StorageState {
  /**
   * True after the access token and other values have been loaded from the device's storage. Only a separate web client
   * uses this.
   */
  storageInitialized: boolean;
  storage: StoredTexts;
}

declare module '@/core/store/root-state' {
  interface RootState {
    storageProvider: StorageState;
  }
}

const initialState: StorageState = { storageInitialized: false, storage: {} };

/**
 * @kept Not used by this app, but by a separate web client. The kinds of storage for values such as tokens. So far,
 * there is only one.
 */
export const EStorageTypes = { DEFAULT: 'default' } as const;

/** Keeps values from the device's storage in memory, such as the access token, so that selectors can read them. */
export const { actions: storageProviderActions, reducer: storageProviderReducer } = createSlice({
  name: 'storageProvider',
  initialState,
  reducers: {
    /**
     * @kept Not used by this app, but by a separate web client. Stores whether the values in the device's storage, such
     * as the access token, have been loaded.
     */
    initStorage: (state, { payload }: PayloadAction<{ storageInitialized: boolean }>) => {
      state.storageInitialized = payload.storageInitialized;
    },
    /**
     * Copies the user's access token and refresh token from the device's storage to this slice. A workflow does this,
     * because reducers can't read the storage.
     */
    setStorage: () => {},
    setInitialValues: (state, { payload }: PayloadAction<{ storage: StoredTexts }>) => {
      state.storage = payload.storage;
    },
    setItem: (
      state,
      { payload }: PayloadAction<{ key: string; value: string | number | boolean | object }>,
    ) => {
      state.storage[payload.key] = JSON.stringify(payload.value);
    },
    removeItem: (state, { payload }: PayloadAction<{ key: string }>) => {
      delete state.storage[payload.key];
    },
    /** @kept This app never dispatches this action. */
    clear: (state) => {
      state.storage = {};
    },
  },
});

/**
 * Returns values from the device's storage, such as the access token. The app's first requests look for a token before
 * this slice is registered, and get an empty object.
 */
export const selectStorage = (state: Partial<RootState>): StoredTexts =>
  state.storageProvider?.storage ?? initialState.storage;

/**
 * @kept Not used by this app, but by a separate web client. Returns whether the stored values, such as tokens, have
 * been loaded.
 */
export const selectStorageInitialized = (state: Partial<RootState>) =>
  state.storageProvider?.storageInitialized ?? false;

/** Returns undefined if the stored token can't be read. */
const selectToken = (state: Partial<RootState>, key: 'accessToken' | 'refreshToken'): string | undefined => {
  try {
    const token: unknown = JSON.parse(selectStorage(state)[key] ?? '""');
    return typeof token === 'string' && token ? token : undefined;
  } catch {
    return undefined;
  }
};

export const selectAccessToken = (state: Partial<RootState>) => selectToken(state, 'accessToken');
/** A user is signed in as long as this token exists, even if the profile hasn't loaded yet. */
export const selectRefreshToken = (state: Partial<RootState>) => selectToken(state, 'refreshToken');
