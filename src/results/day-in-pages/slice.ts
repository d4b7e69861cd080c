import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import type { EventResult, EventResultsPage } from '@/api/models/results';
import { createSlice, type PayloadAction, toIdsArray, toIdsMap } from '@/core/store';
import type { CompletionStatus } from '@/core/wire';
import { dateToFilterDateRange } from '../server/day-range';
import { defaultResultsStatuses, MIN_PAGE_SIZE, type ResultsRequestV2 } from '../server/requests';

export interface ListFilters {
  /** The start of the selected day. `scheduledTo` is its end. */
  scheduledFrom?: string;
  scheduledTo?: string;
  sportIds?: number[];
  tournamentIds?: number[];
  completionStatus?: CompletionStatus;
  searchQuery?: string;
}

type ListConfig = Pick<ResultsRequestV2, 'statuses' | 'sort' | 'pageSize'>;

interface Page {
  loading: boolean;
  loaded: boolean;
  /** True if the results couldn't be loaded. Becomes false when a retry succeeds. */
  hasFailed?: boolean;
  /** Always false. This field only exists because other apps that share this code read it. */
  polling: boolean;
  eventResultsIds: number[];
  paginationKeyForward?: string | null;
  paginationKeyBackward?: string | null;
}

const EVENT_RESULT_LIST_EMPTY_PAGE: Page = {
  loading: false,
  loaded: false,
  polling: false,
  eventResultsIds: [],
};

const EVENT_RESULTS_LIST_CONFIG: ListConfig = {
  statuses: defaultResultsStatuses,
  sort: ['tournamentId.asc', 'scheduledAt.asc'],
  pageSize: MIN_PAGE_SIZE,
};

/** The filters before the user changes any: only the day on which the app was started. */
export const EVENT_RESULTS_LIST_FILTERS: ListFilters = dateToFilterDateRange(new Date());

interface ResultsStateV2 {
  /** All loaded results by id, including those that were loaded for other days or filters. */
  entries: Record<number, EventResult>;
  fetchItems: RequestState;
  /** The state of each request for the result of a single match, by the id of the match. */
  fetchItem: Record<number, RequestState>;
  linkedEvents: Record<number, EventResult>;
  list: {
    config: ListConfig;
    filters: ListFilters;
    /**
     * Only other apps that share this code read `page1Number` and `page2Number`. This app doesn't count pages, because
     * it adds the results of all further pages to `page1`.
     */
    page1Number: number;
    page2Number: number;
    /**
     * The results that the list shows above `page1`. Always empty in this app, because `page1` contains all loaded
     * results. Other apps that share this code read this field.
     */
    before: Page;
    /** All results that the app has loaded for this list. When the next page arrives, its results are added here. */
    page1: Page;
    /** The next page of results. Only `loading` is used, because the results are added to `page1` when they arrive. */
    page2: Page;
  };
}

declare module '@/core/store/root-state' {
  interface RootState {
    resultsProviderV2: ResultsStateV2;
  }
}

export const name = 'resultsProviderV2';

export const initialState: ResultsStateV2 = {
  entries: {},
  fetchItems: requestInitialState,
  fetchItem: {},
  linkedEvents: {},
  list: {
    config: EVENT_RESULTS_LIST_CONFIG,
    filters: EVENT_RESULTS_LIST_FILTERS,
    page1Number: 0,
    page2Number: 0,
    before: EVENT_RESULT_LIST_EMPTY_PAGE,
    page1: EVENT_RESULT_LIST_EMPTY_PAGE,
    page2: EVENT_RESULT_LIST_EMPTY_PAGE,
  },
};

interface ListPayload {
  /**
   * Set this when the selected day changes. The app then requests how many results each sport has, before it requests
   * the results themselves.
   */
  shouldUpdateCounters?: boolean;
  withLinkedEvents?: boolean;
  reqData?: ResultsRequestV2;
}

const startList = ({ list }: ResultsStateV2) => {
  list.page1 = { ...EVENT_RESULT_LIST_EMPTY_PAGE, loading: true };
  list.page2.loading = false;
};

const store = (
  { entries, list }: ResultsStateV2,
  { items, paginationKeyForward, paginationKeyBackward }: EventResultsPage,
  before: number[],
) => {
  Object.assign(entries, toIdsMap(items));
  list.page1 = {
    ...EVENT_RESULT_LIST_EMPTY_PAGE,
    loaded: true,
    eventResultsIds: [...before, ...toIdsArray(items)],
    paginationKeyForward,
    paginationKeyBackward,
  };
  list.page2.loading = false;
};

const slice = createSlice({
  name,
  initialState,
  reducers: {
    /** @kept This app never dispatches this action. */
    setListInfo: ({ list }, { payload }: PayloadAction<{ config: ListConfig }>) => {
      list.config = payload.config;
      list.filters = EVENT_RESULTS_LIST_FILTERS;
      list.page1 = EVENT_RESULT_LIST_EMPTY_PAGE;
      list.page2 = EVENT_RESULT_LIST_EMPTY_PAGE;
      list.page1Number = 1;
    },
    /** Changes the given filters. A filter with the value `undefined` is removed. */
    setFilters: (state, { payload }: PayloadAction<ListPayload & { filters: ListFilters }>) => {
      Object.assign(state.list.filters, payload.filters);
      startList(state);
    },
    /** @kept This app never dispatches this action. */
    fetchEventResultsList: (state, _: PayloadAction<ListPayload>) => startList(state),
    fetchEventResultsListSuccess: (state, { payload }: PayloadAction<EventResultsPage>) => {
      state.list.page1Number = 1;
      store(state, payload, []);
    },
    fetchEventResultsListError: ({ list }) => {
      list.page1 = { ...EVENT_RESULT_LIST_EMPTY_PAGE, hasFailed: true };
    },

    fetchEventResultsListNextPage: () => {},
    fetchEventResultsListNextStart: ({ list }) => {
      list.page2.loading = true;
    },
    fetchEventResultsListNextSuccess: (state, { payload }: PayloadAction<EventResultsPage>) =>
      store(state, payload, state.list.page1.eventResultsIds),
    /** Leaves `page1.paginationKeyForward` unchanged, so that the app can request the next page of results again. */
    fetchEventResultsListNextError: ({ list }) => {
      list.page2.loading = false;
    },

    fetchEventResults: ({ fetchItems }) => {
      fetchItems.loading = true;
      fetchItems.error = null;
    },
    fetchEventResultsSuccess: ({ fetchItems }) => {
      fetchItems.loading = false;
      fetchItems.loaded = true;
    },
    fetchEventResultsError: ({ fetchItems }, { payload }: PayloadAction<ErrorPayload>) => {
      fetchItems.loading = false;
      fetchItems.loaded = true;
      fetchItems.error = payload;
    },

    updateEventResults: ({ entries }, { payload }: PayloadAction<{ eventResults: EventResult[] }>) =>
      void Object.assign(entries, toIdsMap(payload.eventResults)),
    renewResults: (_state, _: PayloadAction<{ ids: number[] }>) => {},
    /** @kept This app never dispatches this action. */
    fetchEventResult: ({ fetchItem }, { payload }: PayloadAction<{ eventId: number }>) => {
      fetchItem[payload.eventId] = { ...requestInitialState, loading: true };
    },
    fetchEventResultSuccess: ({ fetchItem }, { payload }: PayloadAction<{ eventId: number }>) => {
      fetchItem[payload.eventId] = { ...requestInitialState, loaded: true };
    },
    fetchEventResultError: (
      { fetchItem },
      { payload: { eventId, error } }: PayloadAction<{ eventId: number; error: ErrorPayload }>,
    ) => {
      fetchItem[eventId] = { ...requestInitialState, loaded: true, error };
    },

    fetchLinkedEvents: (_state, _: PayloadAction<{ events: EventResult[] }>) => {},
    fetchLinkedEventsSuccess: ({ linkedEvents }, { payload }: PayloadAction<{ events: EventResult[] }>) =>
      void Object.assign(linkedEvents, toIdsMap(payload.events)),
  },
});

export const { actions, reducer } = slice;
