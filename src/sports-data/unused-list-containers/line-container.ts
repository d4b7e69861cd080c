import {
  type ErrorPayload,
  endRequest,
  type RequestState,
  requestInitialState,
  startRequest,
} from '@/api/errors';
import type { ItemList } from '@/api/models/lists';
import { createSlice, type PayloadAction, toIdsArray } from '@/core/store';

interface LineEventsState {
  /** In the server's order. */
  eventsIdsByTournament: Record<number, number[]>;
  fetchItems: RequestState;
}

declare module '@/core/store/root-state' {
  interface RootState {
    lineContainer: LineEventsState;
  }
}

/** @kept */
export const sliceKey = 'lineContainer';

/** @kept */
export const initialState: LineEventsState = { eventsIdsByTournament: {}, fetchItems: requestInitialState };

interface EventsResult {
  reqData: { tournamentId?: number | null };
  resData: ItemList<{ id: number }>;
}

/** @kept The coming events of tournaments. */
export const { actions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchLine: ({ fetchItems }) => startRequest(fetchItems),
    refreshLine: ({ fetchItems }) => {
      fetchItems.refreshLoading = true;
      fetchItems.error = null;
    },
    fetchLineSuccess: (
      { eventsIdsByTournament, fetchItems },
      { payload: { reqData, resData } }: PayloadAction<EventsResult>,
    ) => {
      endRequest(fetchItems);
      if (reqData.tournamentId) eventsIdsByTournament[reqData.tournamentId] = toIdsArray(resData.items);
    },
    fetchLineError: ({ fetchItems }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(fetchItems, payload),
  },
});
