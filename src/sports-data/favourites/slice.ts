import { accountProviderActions } from '@/account/provider/slice';
import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import { createSlice, type PayloadAction } from '@/core/store';

interface FavouritesState {
  favouriteEvents: {
    entriesIds: number[];
    fetchItems: RequestState;
    createItem: RequestState;
    /** Every kind of removal. */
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

/** `reqData` is what was asked for, so that it can be taken back. */
interface Refusal<Request> {
  errorData: ErrorPayload;
  reqData: Request;
}

const start = (request: RequestState) => {
  request.loading = true;
  request.error = null;
};

const end = (request: RequestState, error: ErrorPayload | null = null) => {
  request.loading = false;
  request.error = error;
};

const remove = ({ favouriteEvents }: FavouritesState, removed: readonly number[]) => {
  favouriteEvents.entriesIds = favouriteEvents.entriesIds.filter((id) => !removed.includes(id));
};

/** Changes show at once; one that the server refuses is taken back. */
const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchFavouriteEventsIds: ({ favouriteEvents }) => start(favouriteEvents.fetchItems),
    fetchFavouriteEventsIdsSuccess: ({ favouriteEvents }, { payload }: PayloadAction<SeveralEvents>) => {
      favouriteEvents.entriesIds = payload.eventIds;
      end(favouriteEvents.fetchItems);
    },
    fetchFavouriteEventsIdsError: ({ favouriteEvents }, { payload }: PayloadAction<ErrorPayload>) =>
      end(favouriteEvents.fetchItems, payload),

    createFavouriteEvent: ({ favouriteEvents }, { payload }: PayloadAction<OneEvent>) => {
      start(favouriteEvents.createItem);
      favouriteEvents.entriesIds.push(payload.eventId);
    },
    createFavouriteEventSuccess: ({ favouriteEvents }) => end(favouriteEvents.createItem),
    createFavouriteEventError: (state, { payload }: PayloadAction<Refusal<OneEvent>>) => {
      end(state.favouriteEvents.createItem, payload.errorData);
      remove(state, [payload.reqData.eventId]);
    },

    deleteFavouriteEvent: (state, { payload }: PayloadAction<OneEvent>) => {
      start(state.favouriteEvents.deleteItem);
      remove(state, [payload.eventId]);
    },
    deleteFavouriteEventSuccess: ({ favouriteEvents }) => end(favouriteEvents.deleteItem),
    deleteFavouriteEventError: ({ favouriteEvents }, { payload }: PayloadAction<Refusal<OneEvent>>) => {
      end(favouriteEvents.deleteItem, payload.errorData);
      favouriteEvents.entriesIds.push(payload.reqData.eventId);
    },

    deleteFavouriteEventsByIds: (state, { payload }: PayloadAction<SeveralEvents>) => {
      start(state.favouriteEvents.deleteItem);
      remove(state, payload.eventIds);
    },
    deleteFavouriteEventsByIdsSuccess: ({ favouriteEvents }) => end(favouriteEvents.deleteItem),
    deleteFavouriteEventsByIdsError: (
      { favouriteEvents },
      { payload }: PayloadAction<Refusal<SeveralEvents>>,
    ) => {
      end(favouriteEvents.deleteItem, payload.errorData);
      favouriteEvents.entriesIds.push(...payload.reqData.eventIds);
    },

    deleteFavouriteEvents: ({ favouriteEvents }) => {
      start(favouriteEvents.deleteItem);
      favouriteEvents.entriesIds = [];
    },
    deleteFavouriteEventsSuccess: ({ favouriteEvents }) => end(favouriteEvents.deleteItem),
    deleteFavouriteEventsError: (
      { favouriteEvents },
      { payload }: PayloadAction<Pick<Refusal<never>, 'errorData'>>,
    ) => end(favouriteEvents.deleteItem, payload.errorData),
  },
  extraReducers: (builder) => builder.addCase(accountProviderActions.resetUser, () => initialState),
});

export const { actions: favouritesProviderActions, reducer } = slice;
