import { accountProviderActions } from '@/account/provider/slice';
import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import type { Event } from '@/api/models/events';
import type { ItemList } from '@/api/models/lists';
import type { Tournament } from '@/api/models/tournaments';
import { createSlice, type PayloadAction } from '@/core/store';

export const SearchTabsType = { Events: 'events', Tournaments: 'tournaments', All: 'all' } as const;
export type SearchTabsType = (typeof SearchTabsType)[keyof typeof SearchTabsType];

interface SearchState {
  data: {
    /** What the server's search of everything has found. */
    entries: unknown[];
    entriesEvents: Event[];
    entriesTournaments: Tournament[];
    fetchItems: RequestState;
  };
  /** As typed. */
  search: string;
  searchType: SearchTabsType;
  /** The text searched for among an event's outcomes, by event id. */
  searchQuery: Record<number, string>;
  /** Texts searched for, the latest first. */
  recentSearch: string[];

  /** The text searched for among a sport's line events. */
  searchLine: string;
}

declare module '@/core/store/root-state' {
  interface RootState {
    searchProvider: SearchState;
  }
}

export const sliceKey = 'searchProvider';

export const initialState: SearchState = {
  data: { entries: [], entriesEvents: [], entriesTournaments: [], fetchItems: requestInitialState },
  search: '',
  searchType: SearchTabsType.Events,
  searchQuery: {},
  recentSearch: [],
  searchLine: '',
};

interface Found {
  entriesEvents?: Partial<ItemList<Event>>;
  entriesTournaments?: Partial<ItemList<Tournament>>;
}

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    setSearch: (state, { payload }: PayloadAction<{ valueSearch: string }>) => {
      state.search = payload.valueSearch;
      state.data.fetchItems.error = null;
    },
    setSearchTab: (state, { payload }: PayloadAction<{ tab: SearchTabsType }>) => {
      state.searchType = payload.tab;
      state.data.fetchItems.error = null;
    },
    /** With `isTournaments` the text only narrows what is shown, and nothing is asked. */
    setSearchLine: (
      state,
      { payload }: PayloadAction<{ valueSearch: string; sportId?: number; isTournaments?: boolean }>,
    ) => {
      state.searchLine = payload.valueSearch;
      state.data.fetchItems.error = null;
    },

    fetchSearch: ({ data }) => {
      data.fetchItems.loading = true;
      data.fetchItems.error = null;
    },
    fetchSearchSuccess: ({ data }, { payload }: PayloadAction<Found>) => {
      data.entriesEvents = payload.entriesEvents?.items ?? [];
      data.entriesTournaments = payload.entriesTournaments?.items ?? [];
      data.fetchItems.loading = false;
      data.fetchItems.error = null;
    },
    fetchSearchError: ({ data }, { payload }: PayloadAction<ErrorPayload>) => {
      data.entriesEvents = [];
      data.entriesTournaments = [];
      data.fetchItems.loading = false;
      data.fetchItems.error = payload;
    },

    /** @kept Searches everything that the server knows. */
    setSearchMain: (state, { payload }: PayloadAction<{ valueSearch: string }>) => {
      state.search = payload.valueSearch;
      state.data.fetchItems.error = null;
    },
    fetchSearchMainSuccess: ({ data }, { payload }: PayloadAction<ItemList<unknown>>) => {
      data.entries = payload.items;
      data.fetchItems.loading = false;
      data.fetchItems.error = null;
    },
    fetchSearchMainError: ({ data }, { payload }: PayloadAction<ErrorPayload>) => {
      data.entries = [];
      data.fetchItems.loading = false;
      data.fetchItems.error = payload;
    },

    /** Adds a text, or puts a whole list in the place of the present one. */
    setRecentSearch: (state, { payload }: PayloadAction<string | string[]>) => {
      state.recentSearch =
        typeof payload === 'string' ? [...new Set([payload, ...state.recentSearch])] : payload;
    },

    setSearchQuery: ({ searchQuery }, { payload }: PayloadAction<{ eventId: number; value: string }>) => {
      searchQuery[payload.eventId] = payload.value;
    },
    deleteIdSearchQuery: ({ searchQuery }, { payload }: PayloadAction<{ eventId: number }>) => {
      delete searchQuery[payload.eventId];
    },
  },
  /** What a user has typed is nobody else's to read. The chosen tab belongs to the open screen. */
  extraReducers: (builder) =>
    builder.addCase(accountProviderActions.resetUser, ({ searchType }) => ({ ...initialState, searchType })),
});

export const { actions: searchProviderActions, reducer } = slice;
