import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import type { Player } from '@/api/models/reference';
import { createSlice, type PayloadAction, toIdsMap } from '@/core/store';
import type { PlayersMap } from '../vocabulary/outcome-types';

interface PlayersState {
  players: {
    /** Named in the current language. */
    entries: PlayersMap;
    /** What is read: in a new language a player keeps the former name until the new one has come. */
    shownEntries: PlayersMap;
    /** When the server had no name for a player, by his id. */
    nameless: Record<number, number>;
    /** How many names each event lacked when it was last checked: they may come to the question of somebody else. */
    missingByEvent: Record<number, number>;
    fetchItems: RequestState;
  };
}

declare module '@/core/store/root-state' {
  interface RootState {
    playersProvider: PlayersState;
  }
}

export const sliceKey = 'playersProvider';

export const initialState: PlayersState = {
  players: {
    entries: {},
    shownEntries: {},
    nameless: {},
    missingByEvent: {},
    fetchItems: requestInitialState,
  },
};

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    /** Asks for those that aren't stored yet. */
    fetchPlayers: ({ players: { fetchItems } }, _: PayloadAction<{ playersIds: number[] }>) => {
      fetchItems.loading = true;
      fetchItems.error = null;
    },
    /** All of them were stored already. */
    fetchPlayersStopped: ({ players }) => {
      players.fetchItems.loading = false;
    },
    fetchPlayersSuccess: ({ players }, { payload }: PayloadAction<{ players: Player[]; ids?: number[] }>) => {
      const named = toIdsMap(payload.players);
      for (const id of payload.ids ?? []) if (!named[id]) players.nameless[id] = Date.now();
      Object.assign(players.entries, named);
      Object.assign(players.shownEntries, named);
      players.fetchItems.loading = false;
      players.fetchItems.error = null;
    },
    fetchPlayersError: ({ players }, { payload }: PayloadAction<ErrorPayload>) => {
      players.fetchItems.loading = false;
      players.fetchItems.error = payload;
    },
    playersChecked: ({ players }, { payload }: PayloadAction<{ eventId: number; missing: number }>) => {
      players.missingByEvent[payload.eventId] = payload.missing;
    },
    /** In another language all names are asked for anew. */
    outdatePlayers: ({ players }) => {
      players.entries = {};
      players.nameless = {};
    },
  },
});

export const { actions: playersProviderActions, reducer } = slice;
