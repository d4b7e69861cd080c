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
  /** Event ids by tournament id, in the server's order. */
  eventsIdsByTournament: Record<number, number[]>;
  fetchItems: RequestState;
}

declare module '@/core/store/root-state' {
  interface RootState {
    lineContainer: LineEventsState;
  }
}

/** @kept Not used by this app, but by other apps that share this code and list upcoming events by tournament. */
export const sliceKey = 'lineContainer';

/** @kept Not used by this app, but by other apps that share this code and list upcoming events by tournament. */
export const initialState: LineEventsState = { eventsIdsByTournament: {}, fetchItems: requestInitialState };

interface EventsResult {
  reqData: { tournamentId?: number | null };
  resData: ItemList<{ id: number }>;
}

/** @kept Not used by this app, but by other apps that share this code and list upcoming events by tournament. */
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
