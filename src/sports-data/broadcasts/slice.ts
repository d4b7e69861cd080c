import { accountProviderActions } from '@/account/provider/slice';
import {
  type ErrorPayload,
  endRequest,
  type RequestState,
  requestInitialState,
  startRequest,
} from '@/api/errors';
import type { BroadcastAvailability, EventBroadcast } from '@/api/models/broadcasts';
import type { ItemList } from '@/api/models/lists';
import { createSlice, type PayloadAction, toIdsMap } from '@/core/store';
import type { BroadcastType } from '@/core/wire';
import type { SideEffects } from '../events/requests/fetch-payload';

interface BroadcastState {
  /** Tells by event id which events have a broadcast. Events that are missing in a later response stay unchanged. */
  broadcastsAvailabilityMapping: Record<number, BroadcastAvailability>;
  /** Broadcasts by event id. */
  broadcasts: Record<number, EventBroadcast>;
  fetchItems: RequestState;
  fetchItem: RequestState;
  /** The event whose broadcast was requested last. `fetchItem` is the state of that request. */
  fetchedEventId?: number;
}

interface BroadcastRequest {
  eventId: number;
  platform?: string;
  preferredBroadcastType?: BroadcastType;
  /**
   * A web site's address from the build setting `BROADCAST_REDIRECT_URL`. Without it, the server rejects requests for
   * videos.
   */
  redirectUrl: string | undefined;
}

interface FetchPayload<Request, Result> {
  reqData: Request;
  /** Functions that create the actions to dispatch after the request for broadcasts has succeeded or failed. */
  sideEffects?: SideEffects<{ reqData: Request; resData: Result }>;
}
type AvailabilityPayload = FetchPayload<{ eventIds: number[] }, ItemList<BroadcastAvailability>>;
type BroadcastPayload = FetchPayload<BroadcastRequest, EventBroadcast>;

declare module '@/core/store/root-state' {
  interface RootState {
    broadcastProvider: BroadcastState;
  }
}

export const sliceKey = 'broadcastProvider';

export const initialState: BroadcastState = {
  broadcastsAvailabilityMapping: {},
  broadcasts: {},
  fetchItems: requestInitialState,
  fetchItem: requestInitialState,
};

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchBroadcastsAvailability: ({ fetchItems }, _: PayloadAction<AvailabilityPayload>) =>
      startRequest(fetchItems),
    fetchBroadcastsAvailabilitySuccess: (
      { broadcastsAvailabilityMapping, fetchItems },
      { payload }: PayloadAction<{ resData: ItemList<BroadcastAvailability> }>,
    ) => {
      Object.assign(broadcastsAvailabilityMapping, toIdsMap(payload.resData.items, 'eventId'));
      endRequest(fetchItems);
    },
    fetchBroadcastsAvailabilityError: ({ fetchItems }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(fetchItems, payload),

    /**
     * Keeps the last error until a response arrives, because the error message would otherwise flicker with each retry.
     */
    fetchBroadcast: (state, { payload }: PayloadAction<BroadcastPayload>) => {
      const { eventId } = payload.reqData;
      const { error } = state.fetchItem;
      startRequest(state.fetchItem);
      if (state.fetchedEventId === eventId) state.fetchItem.error = error;
      state.fetchedEventId = eventId;
    },
    fetchBroadcastSuccess: (
      { broadcasts, fetchItem },
      { payload: { resData } }: PayloadAction<{ resData: EventBroadcast }>,
    ) => {
      broadcasts[resData.eventId] = resData;
      endRequest(fetchItem);
    },
    fetchBroadcastError: ({ fetchItem }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(fetchItem, payload),
  },
  /** Deletes the addresses of broadcasts when the user logs out, because each address is meant for one user. */
  extraReducers: (builder) =>
    builder.addCase(accountProviderActions.resetUser, (state) => {
      state.broadcasts = {};
      state.fetchItem = requestInitialState;
    }),
});

export const { actions: broadcastProviderActions, reducer } = slice;
