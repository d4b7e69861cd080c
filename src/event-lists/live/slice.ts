import { type ErrorPayload, endRequest, type RequestState, requestInitialState } from '@/api/errors';
import { createSlice, type PayloadAction, toIdsArray } from '@/core/store';
import type { EventsResult } from '@/sports-data/events/requests/fetch-payload';

interface LiveState {
  /**
   * The ids of each sport's live events, in the server's order. A sport is missing until its events have loaded, and
   * again after the user has switched between all events and important ("top") ones.
   */
  eventsIdsBySport: Record<number, number[]>;
  /**
   * True if the last request for a sport's live events asked only for important ("top") ones. When the user switches
   * between important and all events, the response to the earlier request is ignored.
   */
  requestedTopBySport: Record<number, boolean>;
  /** When the last successful request for each sport's live events was sent, by the device's clock. */
  currentAtBySport: Record<number, number>;
  /**
   * The state of the requests for live events, which all sports share. An error stays until a request succeeds, so that
   * the error message doesn't flicker during retries.
   */
  fetchItems: RequestState;
  filters: { isTop: boolean };
  /**
   * `isLoading` becomes true when the user switches between all events and important ("top") ones, and false when live
   * events have loaded.
   */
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
  requestedTopBySport: {},
  currentAtBySport: {},
  fetchItems: requestInitialState,
  filters: { isTop: false },
  layouts: { isLoading: false },
};

/**
 * Creates the request for a sport's live events. All callers use this function, so that equal requests are only sent
 * once.
 */
export const getFetchLiveReqData = ({ sportId, top }: { sportId: number | string; top: boolean }) => ({
  top,
  live: true,
  sportId: Number(sportId),
});

type LiveRequest = ReturnType<typeof getFetchLiveReqData>;

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchLive: ({ requestedTopBySport, fetchItems }, { payload }: PayloadAction<LiveRequest>) => {
      requestedTopBySport[payload.sportId] = payload.top;
      fetchItems.loading = true;
    },
    /**
     * @kept Not used by this app, but by other apps that share this code and show a spinner only when the user
     * refreshes the list.
     */
    refreshLive: ({ requestedTopBySport, fetchItems }, { payload }: PayloadAction<LiveRequest>) => {
      requestedTopBySport[payload.sportId] = payload.top;
      fetchItems.refreshLoading = true;
    },
    fetchLiveSuccess: (
      { eventsIdsBySport, requestedTopBySport, currentAtBySport, fetchItems, layouts },
      { payload: { reqData, resData, responseInfo } }: PayloadAction<EventsResult>,
    ) => {
      const { sportId, top } = reqData;
      if (!sportId || requestedTopBySport[sportId] !== top) return;
      eventsIdsBySport[sportId] = toIdsArray(resData.items);
      currentAtBySport[sportId] = responseInfo.requestedAt;
      endRequest(fetchItems);
      layouts.isLoading = false;
    },
    fetchLiveError: ({ fetchItems }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(fetchItems, payload),
    toggleFilterIsTop: (state) => {
      state.filters.isTop = !state.filters.isTop;
      state.layouts.isLoading = true;
      state.eventsIdsBySport = {};
      state.requestedTopBySport = {};
    },
  },
});

export const { actions: liveContainerActions, reducer } = slice;
