import { accountProviderActions } from '@/account/provider/slice';
import {
  type ErrorPayload,
  endRequest,
  type RequestState,
  requestInitialState,
  startRequest,
} from '@/api/errors';
import { createSlice, type PayloadAction } from '@/core/store';

interface Change {
  eventId: number;
  isAdded: boolean;
}

interface FavouritesState {
  favouriteEvents: {
    entriesIds: number[];
    /** Added and removed favourite events that the server hasn't confirmed yet, the oldest change first. */
    unanswered: Change[];
    /**
     * Events that the user has tried to add to the favourite events or to remove from them, but the request failed. The
     * server may have made the change nevertheless. Its next list of favourite events shows whether it has.
     */
    failed: Change[];
    /** Favourite events that the app has requested, but that were missing in the last response. */
    goneIds: number[];
    /** When the last successful request for the favourite events was sent, by the device's clock. */
    eventsCurrentAt?: number;
    /** True if the last request for the favourite events failed. */
    haveEventsFailed: boolean;
    fetchItems: RequestState;
    createItem: RequestState;
    /** The request that removes one, several or all favourite events. */
    deleteItem: RequestState;
  };
}

declare module '@/core/store/root-state' {
  interface RootState {
    favouritesProvider: FavouritesState;
  }
}

export const sliceKey = 'favouritesProvider';

export const initialState: FavouritesState = {
  favouriteEvents: {
    entriesIds: [],
    unanswered: [],
    failed: [],
    goneIds: [],
    haveEventsFailed: false,
    fetchItems: requestInitialState,
    createItem: requestInitialState,
    deleteItem: requestInitialState,
  },
};

interface OneEvent {
  eventId: number;
}

interface SeveralEvents {
  eventIds: number[];
}

/** A failed request to add or remove favourite events. `reqData` contains the ids of these events. */
interface Refusal<Request> {
  errorData: ErrorPayload;
  reqData: Request;
}

const remove = ({ favouriteEvents }: FavouritesState, removed: readonly number[]) => {
  favouriteEvents.entriesIds = favouriteEvents.entriesIds.filter((id) => !removed.includes(id));
};

/**
 * Stores the server's list of favourite events. The list may be older than the user's last changes, so events that the
 * user has just added or removed are added or removed again.
 */
const setIds = ({ favouriteEvents }: FavouritesState, ids: readonly number[]) => {
  const shown = new Set(ids);
  for (const { eventId, isAdded } of favouriteEvents.unanswered) {
    if (isAdded) shown.add(eventId);
    else shown.delete(eventId);
  }
  favouriteEvents.entriesIds = [...shown];
};

const beginChange = ({ favouriteEvents }: FavouritesState, change: Change) => {
  favouriteEvents.unanswered.push(change);
  favouriteEvents.failed = favouriteEvents.failed.filter(({ eventId }) => eventId !== change.eventId);
};

/** Records that a favourite event couldn't be added or removed, unless the user has added or removed it again since. */
const failChange = ({ favouriteEvents: { unanswered, failed } }: FavouritesState) => {
  const change = unanswered.shift();
  if (change && !unanswered.some(({ eventId }) => eventId === change.eventId)) failed.push(change);
};

/** Shows each added or removed favourite event immediately, and undoes the change if the server refuses it. */
const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchFavouriteEventsIds: ({ favouriteEvents }) => startRequest(favouriteEvents.fetchItems),
    fetchFavouriteEventsIdsSuccess: (state, { payload }: PayloadAction<SeveralEvents>) => {
      setIds(state, payload.eventIds);
      endRequest(state.favouriteEvents.fetchItems);
    },
    fetchFavouriteEventsIdsError: ({ favouriteEvents }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(favouriteEvents.fetchItems, payload),

    /** Deletes the list of failed requests to add or remove favourite events, after the user was notified of them. */
    forgetFailedChanges: ({ favouriteEvents }) => {
      favouriteEvents.failed = [];
    },

    /** Records which favourite events have loaded. The events themselves are in the events slice. */
    favouriteEventsLoaded: (
      { favouriteEvents },
      {
        payload,
      }: PayloadAction<{
        requestedIds: readonly number[];
        receivedIds: readonly number[];
        requestedAt: number;
      }>,
    ) => {
      favouriteEvents.goneIds = payload.requestedIds.filter((id) => !payload.receivedIds.includes(id));
      favouriteEvents.eventsCurrentAt = payload.requestedAt;
      favouriteEvents.haveEventsFailed = false;
    },
    favouriteEventsFailed: ({ favouriteEvents }) => {
      favouriteEvents.haveEventsFailed = true;
    },

    createFavouriteEvent: (state, { payload }: PayloadAction<OneEvent>) => {
      startRequest(state.favouriteEvents.createItem);
      state.favouriteEvents.entriesIds.push(payload.eventId);
      beginChange(state, { eventId: payload.eventId, isAdded: true });
    },
    createFavouriteEventSuccess: ({ favouriteEvents }) => {
      endRequest(favouriteEvents.createItem);
      favouriteEvents.unanswered.shift();
    },
    createFavouriteEventError: (state, { payload }: PayloadAction<Refusal<OneEvent>>) => {
      const { favouriteEvents } = state;
      endRequest(favouriteEvents.createItem, payload.errorData);
      failChange(state);
      setIds(
        state,
        favouriteEvents.entriesIds.filter((id) => id !== payload.reqData.eventId),
      );
    },

    deleteFavouriteEvent: (state, { payload }: PayloadAction<OneEvent>) => {
      startRequest(state.favouriteEvents.deleteItem);
      remove(state, [payload.eventId]);
      beginChange(state, { eventId: payload.eventId, isAdded: false });
    },
    deleteFavouriteEventSuccess: ({ favouriteEvents }) => {
      endRequest(favouriteEvents.deleteItem);
      favouriteEvents.unanswered.shift();
    },
    deleteFavouriteEventError: (state, { payload }: PayloadAction<Refusal<OneEvent>>) => {
      const { favouriteEvents } = state;
      endRequest(favouriteEvents.deleteItem, payload.errorData);
      failChange(state);
      setIds(state, [...favouriteEvents.entriesIds, payload.reqData.eventId]);
    },

    /** @kept This app never dispatches this action. */
    deleteFavouriteEventsByIds: (state, { payload }: PayloadAction<SeveralEvents>) => {
      startRequest(state.favouriteEvents.deleteItem);
      remove(state, payload.eventIds);
    },
    deleteFavouriteEventsByIdsSuccess: ({ favouriteEvents }) => endRequest(favouriteEvents.deleteItem),
    deleteFavouriteEventsByIdsError: (
      { favouriteEvents },
      { payload }: PayloadAction<Refusal<SeveralEvents>>,
    ) => {
      endRequest(favouriteEvents.deleteItem, payload.errorData);
      favouriteEvents.entriesIds.push(...payload.reqData.eventIds);
    },

    /** @kept This app never dispatches this action. */
    deleteFavouriteEvents: ({ favouriteEvents }) => {
      startRequest(favouriteEvents.deleteItem);
      favouriteEvents.entriesIds = [];
    },
    deleteFavouriteEventsSuccess: ({ favouriteEvents }) => endRequest(favouriteEvents.deleteItem),
    deleteFavouriteEventsError: (
      { favouriteEvents },
      { payload }: PayloadAction<Pick<Refusal<never>, 'errorData'>>,
    ) => endRequest(favouriteEvents.deleteItem, payload.errorData),
  },
  extraReducers: (builder) => builder.addCase(accountProviderActions.resetUser, () => initialState),
});

export const { actions: favouritesProviderActions, reducer } = slice;
