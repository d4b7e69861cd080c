import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import type { GameVendorSetting } from '@/api/models/games';
import type { ItemList } from '@/api/models/lists';
import { createSlice, type PayloadAction } from '@/core/store';
import type { VirtualGameVendor } from '@/core/wire';

interface GameVendorSettingsState {
  /** Whether a vendor's games can be had. One that the server doesn't list is absent. */
  gameVendorSettings: Partial<Record<VirtualGameVendor, boolean>>;
  fetchItems: RequestState;
}

declare module '@/core/store/root-state' {
  interface RootState {
    gameVendorSettings?: GameVendorSettingsState;
  }
}

/** @kept */
export const sliceKey = 'gameVendorSettings';

export const initialState: GameVendorSettingsState = {
  gameVendorSettings: {},
  fetchItems: requestInitialState,
};

const end = (request: RequestState, error: ErrorPayload | null = null) => {
  request.loading = false;
  request.error = error;
};

export const { actions: gameVendorSettingsProviderActions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchGameVendorSettings: ({ fetchItems }) => {
      fetchItems.loading = true;
      fetchItems.error = null;
    },
    fetchGameVendorSettingsSuccess: (
      state,
      { payload: { items } }: PayloadAction<ItemList<GameVendorSetting>>,
    ) => {
      end(state.fetchItems);
      state.gameVendorSettings = Object.fromEntries(
        items.map(({ gameVendor, available }) => [gameVendor, available]),
      );
    },
    fetchGameVendorSettingsError: ({ fetchItems }, { payload }: PayloadAction<ErrorPayload>) =>
      end(fetchItems, payload),
  },
});
