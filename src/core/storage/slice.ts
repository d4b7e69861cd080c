import { createSlice, type PayloadAction, type RootState } from '@/core/store';

/** JSON texts by key. A key that the device doesn't hold has no value. */
type StoredTexts = Partial<Record<string, string>>;

interface StorageState {
  /** For a client that fills the storage by itself; here nobody waits for it. */
  storageInitialized: boolean;
  storage: StoredTexts;
}

declare module '@/core/store/root-state' {
  interface RootState {
    storageProvider: StorageState;
  }
}

const initialState: StorageState = { storageInitialized: false, storage: {} };

/** @kept The stores that values can lie in. */
export const EStorageTypes = { DEFAULT: 'default' } as const;

/** What requests and workflows must read at once of the values that outlive a restart. */
export const { actions: storageProviderActions, reducer: storageProviderReducer } = createSlice({
  name: 'storageProvider',
  initialState,
  reducers: {
    /** @kept */
    initStorage: (state, { payload }: PayloadAction<{ storageInitialized: boolean }>) => {
      state.storageInitialized = payload.storageInitialized;
    },
    /** Asks the workflow for the values of earlier runs. */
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
    clear: (state) => {
      state.storage = {};
    },
  },
});

/** Requests may ask before the slice is registered. */
export const selectStorage = (state: Partial<RootState>): StoredTexts =>
  state.storageProvider?.storage ?? initialState.storage;

/** @kept */
export const selectStorageInitialized = (state: Partial<RootState>) =>
  state.storageProvider?.storageInitialized ?? false;

/** One that can't be read counts as none. */
const selectToken = (state: Partial<RootState>, key: 'accessToken' | 'refreshToken'): string | undefined => {
  try {
    const token: unknown = JSON.parse(selectStorage(state)[key] ?? '""');
    return typeof token === 'string' && token ? token : undefined;
  } catch {
    return undefined;
  }
};

/** What the signed-in user's requests go out with. */
export const selectAccessToken = (state: Partial<RootState>) => selectToken(state, 'accessToken');
/** While it is kept somebody is signed in, whatever else is known of him. */
export const selectRefreshToken = (state: Partial<RootState>) => selectToken(state, 'refreshToken');
