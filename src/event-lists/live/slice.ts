import { type ErrorPayload, endRequest, type RequestState, requestInitialState } from '@/api/errors';
import { createSlice, type PayloadAction, toIdsArray } from '@/core/store';
import type { EventsResult } from '@/sports-data/events/requests/fetch-payload';
import type { LiveRequest } from './request';

interface LiveState {
  /** In the server's order. A sport that hasn't been loaded since the last change of the filter has no list. */
  eventsIdsBySport: Record<number, number[]>;
  /** What each sport was last asked with: other answers come too late. */
  askedTopBySport: Record<number, boolean>;
  /** When each list was last known to be current, by the device's clock. */
  currentAtBySport: Record<number, number>;
  /** Of all sports. The error stays until an answer comes, or a list that keeps failing would flicker. */
  fetchItems: RequestState;
  filters: { isTop: boolean };
  /** Waits for the first answer under a new filter. */
  layouts: { isLoading: boolean };
}

declare module '@/core/store/root-state' {
  interface RootState {
    liveContainer: LiveState;
  }
}

export const sliceKey = 'liveContainer';

export const initialState: LiveState = {
  eventsIdsBySport: {},
  askedTopBySport: {},
  currentAtBySport: {},
  fetchItems: requestInitialState,
  filters: { isTop: false },
  layouts: { isLoading: false },
};

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchLive: ({ askedTopBySport, fetchItems }, { payload }: PayloadAction<LiveRequest>) => {
      askedTopBySport[payload.sportId] = payload.top;
      fetchItems.loading = true;
    },
    /** @kept For a list that tells a pull from what it loads by itself. */
    refreshLive: ({ askedTopBySport, fetchItems }, { payload }: PayloadAction<LiveRequest>) => {
      askedTopBySport[payload.sportId] = payload.top;
      fetchItems.refreshLoading = true;
    },
    fetchLiveSuccess: (
      { eventsIdsBySport, askedTopBySport, currentAtBySport, fetchItems, layouts },
      { payload: { reqData, resData, responseInfo } }: PayloadAction<EventsResult>,
    ) => {
      const { sportId, top } = reqData;
      if (!sportId || askedTopBySport[sportId] !== top) return;
      eventsIdsBySport[sportId] = toIdsArray(resData.items);
      currentAtBySport[sportId] = responseInfo.askedAt;
      endRequest(fetchItems);
      layouts.isLoading = false;
    },
    fetchLiveError: ({ fetchItems }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(fetchItems, payload),
    toggleFilterIsTop: (state) => {
      state.filters.isTop = !state.filters.isTop;
      state.layouts.isLoading = true;
      state.eventsIdsBySport = {};
      state.askedTopBySport = {};
    },
  },
});

export const { actions: liveContainerActions, reducer } = slice;
