import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import type { EventResult, EventResultsPage } from '@/api/models/results';
import { createSlice, type PayloadAction, toIdsArray, toIdsMap } from '@/core/store';
import type { CompletionStatus } from '@/core/wire';
import type { ResultsRequestV2 } from '../server/requests';
import { defaultResultsStatuses, MIN_PAGE_SIZE } from '../server/values';
import { dateToFilterDateRange } from './days';

export interface ListFilters {
  /** The ends of the chosen day. */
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
  eventResultsIds: number[];
  /** The key of what follows. */
  paginationKeyForward?: string | null;
  paginationKeyBackward?: string | null;
}

const EVENT_RESULT_LIST_EMPTY_PAGE: Page = { loading: false, loaded: false, eventResultsIds: [] };

const EVENT_RESULTS_LIST_CONFIG: ListConfig = {
  statuses: defaultResultsStatuses,
  sort: ['tournamentId.asc', 'scheduledAt.asc'],
  pageSize: MIN_PAGE_SIZE,
};

/** The day on which the app was started. */
export const EVENT_RESULTS_LIST_FILTERS: ListFilters = dateToFilterDateRange(new Date());

interface ResultsStateV2 {
  /** All that have ever come, by id. */
  entries: Record<number, EventResult>;
  fetchItems: RequestState;
  list: {
    config: ListConfig;
    filters: ListFilters;
    /** Everything that is shown, and the keys of its last page. */
    page1: Page;
    /** Only tells that a further page is on its way. */
    page2: Pick<Page, 'loading'>;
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
  list: {
    config: EVENT_RESULTS_LIST_CONFIG,
    filters: EVENT_RESULTS_LIST_FILTERS,
    page1: EVENT_RESULT_LIST_EMPTY_PAGE,
    page2: { loading: false },
  },
};

interface ListQuestion {
  /** The day is another one: its sports are counted before the list is asked for. */
  shouldUpdateCounters?: boolean;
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
    loading: false,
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
    /** A field that is given without a value clears its filter; one that isn't given leaves it. */
    setFilters: (state, { payload }: PayloadAction<ListQuestion & { filters: ListFilters }>) => {
      Object.assign(state.list.filters, payload.filters);
      startList(state);
    },
    fetchEventResultsList: (state, _: PayloadAction<ListQuestion>) => startList(state),
    fetchEventResultsListSuccess: (state, { payload }: PayloadAction<EventResultsPage>) =>
      store(state, payload, []),
    fetchEventResultsListError: ({ list }) => {
      list.page1 = EVENT_RESULT_LIST_EMPTY_PAGE;
    },

    fetchEventResultsListNextPage: () => {},
    fetchEventResultsListNextStart: ({ list }) => {
      list.page2.loading = true;
    },
    fetchEventResultsListNextSuccess: (state, { payload }: PayloadAction<EventResultsPage>) =>
      store(state, payload, state.list.page1.eventResultsIds),
    /** The key of the page stays, to ask for it again. */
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
  },
});

export const { actions, reducer } = slice;
