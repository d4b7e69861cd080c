import { accountProviderActions } from '@/account/provider/slice';
import { type ErrorPayload, endRequest, type RequestState, requestInitialState } from '@/api/errors';
import type { Event } from '@/api/models/events';
import type { ItemList } from '@/api/models/lists';
import type { Tournament } from '@/api/models/tournaments';
import { createSlice, type PayloadAction, toIdsMap } from '@/core/store';
import type { EventsRequest } from '../events/requests/events-request';
import type { EventsResult } from '../events/requests/fetch-payload';
import type { TournamentsRequestV2 } from '../events/requests/tournaments-request';
import { endedEventStatus } from '../vocabulary/event-status';

export const SearchTabsType = { Events: 'events', Tournaments: 'tournaments', All: 'all' } as const;
export type SearchTabsType = (typeof SearchTabsType)[keyof typeof SearchTabsType];

interface SearchState {
  data: {
    /** What the server's search of everything has found. */
    entries: unknown[];
    entriesEvents: Event[];
    entriesTournaments: Tournament[];
    /** What they were searched for with. */
    foundFor: string;
    fetchItems: RequestState;
  };
  /** As typed. */
  search: string;
  searchType: SearchTabsType;
  /** The text searched for among an event's outcomes, by event id. */
  searchQuery: Record<number, string>;
  /** Texts searched for, the latest first. */
  recentSearch: string[];

  /** The user is typing. */
  isFocusInput: boolean;

  /** The text searched for among a sport's line events. */
  searchLine: string;
  /** 0 for every sport. */
  sportId: number;
  /** The text only narrows what is shown, and nothing is asked. */
  isTournaments: boolean;
}

declare module '@/core/store/root-state' {
  interface RootState {
    searchProvider: SearchState;
  }
}

export const sliceKey = 'searchProvider';

export const initialState: SearchState = {
  data: {
    entries: [],
    entriesEvents: [],
    entriesTournaments: [],
    foundFor: '',
    fetchItems: requestInitialState,
  },
  search: '',
  searchType: SearchTabsType.Events,
  searchQuery: {},
  recentSearch: [],
  isFocusInput: false,
  searchLine: '',
  sportId: 0,
  isTournaments: false,
};

interface SearchConfig {
  /** The pause in typing after which a text is sent, in milliseconds. */
  searchDelay: number;
  /** Only longer texts are sent. */
  minQueryLength: number;
}

export const SEARCH_CONFIG: SearchConfig = { searchDelay: 500, minQueryLength: 2 };

/** What a single search does otherwise. */
interface SearchOptions {
  searchConfig?: SearchConfig;
  /** Unless this is false, the search shows that it is loading. */
  withLoader?: boolean;
  /** More to ask for, where the newer endpoints search. */
  tournamentsSearchRequest?: TournamentsRequestV2;
  eventsSearchRequest?: EventsRequest;
}

interface Found {
  entriesEvents?: Partial<ItemList<Event>>;
  entriesTournaments?: Partial<ItemList<Tournament>>;
}

const getQuestion = ({ search, searchLine }: SearchState) => JSON.stringify([search, searchLine]);

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    setSearch: (state, { payload }: PayloadAction<{ valueSearch: string } & SearchOptions>) => {
      state.search = payload.valueSearch;
      state.data.fetchItems.error = null;
    },
    setSearchTab: (state, { payload }: PayloadAction<{ tab: SearchTabsType } & SearchOptions>) => {
      state.searchType = payload.tab;
      state.data.fetchItems.error = null;
    },
    setSearchLine: (
      state,
      {
        payload,
      }: PayloadAction<
        { valueSearch: string; sportId?: number; isTournaments?: boolean } & Pick<
          SearchOptions,
          'searchConfig'
        >
      >,
    ) => {
      state.searchLine = payload.valueSearch;
      state.sportId = payload.sportId ?? 0;
      state.isTournaments = payload.isTournaments ?? false;
      state.data.fetchItems.error = null;
    },
    /** @kept */
    setSearchIsFocusInput: (state, { payload }: PayloadAction<boolean>) => {
      state.isFocusInput = payload;
      state.data.fetchItems.error = null;
    },

    fetchSearch: ({ data }) => {
      data.fetchItems.loading = true;
      data.fetchItems.error = null;
    },
    fetchSearchSuccess: (state, { payload }: PayloadAction<Found>) => {
      state.data.entriesEvents = payload.entriesEvents?.items ?? [];
      state.data.entriesTournaments = payload.entriesTournaments?.items ?? [];
      state.data.foundFor = getQuestion(state);
      endRequest(state.data.fetchItems);
      state.isFocusInput = false;
    },
    /** What the same text has found before stays. */
    fetchSearchError: (state, { payload }: PayloadAction<ErrorPayload>) => {
      const isFound = state.data.foundFor === getQuestion(state);
      if (!isFound) Object.assign(state.data, { entriesEvents: [], entriesTournaments: [], foundFor: '' });
      endRequest(state.data.fetchItems, isFound ? null : payload);
      state.isFocusInput = false;
    },

    /**
     * What has been found goes on: scores and clocks move while the list is read. A match that is over, or
     * that the server no longer has, would seem to run for ever.
     */
    renewFoundEvents: (
      { data },
      { payload: { reqData, resData } }: PayloadAction<Pick<EventsResult, 'reqData' | 'resData'>>,
    ) => {
      const fresh = toIdsMap(resData.items.filter(({ status }) => !endedEventStatus.includes(status)));
      data.entriesEvents = data.entriesEvents.flatMap(
        (event) => fresh[event.id] ?? (reqData.ids?.includes(event.id) ? [] : event),
      );
    },

    /** @kept Searches everything that the server knows. */
    setSearchMain: (
      state,
      { payload }: PayloadAction<{ valueSearch: string } & Pick<SearchOptions, 'searchConfig'>>,
    ) => {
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
