import {
  type ErrorPayload,
  endRequest,
  type RequestState,
  requestInitialState,
  startRequest,
} from '@/api/errors';
import type { GameVendorSettings } from '@/api/models/games';
import { createSlice, type PayloadAction } from '@/core/store';
import type { VirtualGameVendor } from '@/core/wire';

interface GameVendorSettingsState {
  /** Whether each vendor's games are available. Contains only the vendors that the server lists. */
  gameVendorSettings: Partial<Record<VirtualGameVendor, boolean>>;
  fetchItems: RequestState;
}

declare module '@/core/store/root-state' {
  interface RootState {
    gameVendorSettings?: GameVendorSettingsState;
  }
}

/**
 * @kept Not used by this app, but by other apps that share this code. Under this key, the store contains for each game
 * vendor whether its games are available.
 */
export const sliceKey = 'gameVendorSettings';

export const initialState: GameVendorSettingsState = {
  gameVendorSettings: {},
  fetchItems: requestInitialState,
};

export const { actions: gameVendorSettingsProviderActions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchGameVendorSettings: ({ fetchItems }) => startRequest(fetchItems),
    fetchGameVendorSettingsSuccess: (state, { payload: { items } }: PayloadAction<GameVendorSettings>) => {
      endRequest(state.fetchItems);
      if (!items) return;
      state.gameVendorSettings = Object.fromEntries(
        items.map(({ gameVendor, available }) => [gameVendor, available]),
      );
    },
    fetchGameVendorSettingsError: ({ fetchItems }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(fetchItems, payload),
  },
});
