import { original } from '@reduxjs/toolkit';
import { type ErrorPayload, type RequestState, requestInitialState, startRequest } from '@/api/errors';
import type { SportCounter } from '@/api/models/events';
import type { EventResult } from '@/api/models/results';
import { createSlice, type PayloadAction, toIdsArray, toIdsMap } from '@/core/store';
import { addResults, type GroupedResults, renewResults } from '../grouping';
import type { ResultsRequest, ResultsRequestV2 } from '../server/requests';

interface ResultsState {
  data: {
    /** The results of the selected day by sport. Related sports, such as all computer games, count as one sport. */
    resultsBySportAndTournament: GroupedResults;
    /** The request for the results of the selected day. `loaded` is true after the first successful response. */
    fetchItems: RequestState;
    /** The number of results of each sport. Belongs to the previously selected day until the server responds. */
    resultCountersBySport: Record<number, SportCounter>;
    /**
     * The request for the number of results of each sport on the selected day. `loaded` is true after the first
     * successful response.
     */
    fetchCountersItems: RequestState;
    /**
     * Where the next page of results begins, and whether there is one. Only used if the server sends the results page
     * by page.
     */
    pagination: { paginationKey?: string | null; paginationLoading: boolean; hasMore: boolean };
    /** The results of single events that `fetchEventResults` has requested. The keys are event ids. */
    eventResults: Record<number, EventResult>;
    fetchItem: RequestState;
    linkedEvents: Record<number, EventResult>;
  };
  filters: {
    /** Any time of the selected day, as a timestamp. */
    date: number;
    inputSearch: string;
    /** Always football in this app. The sport buttons on the results screen don't change this field. */
    currentSportId: number;
    /** Undefined means all championships. */
    championshipId?: string;
    isByLiveResults: boolean;
    /** The ids of the expanded results and tournaments of the current sport. */
    expandedEventsStat: number[];
    expandedTournamentsStat: number[];
  };
}

declare module '@/core/store/root-state' {
  interface RootState {
    resultsProvider: ResultsState;
  }
}

export const sliceKey = 'resultsProvider';

export const FOOTBALL = 100;

export const initialState: ResultsState = {
  data: {
    resultsBySportAndTournament: {},
    fetchItems: requestInitialState,
    resultCountersBySport: {},
    fetchCountersItems: requestInitialState,
    pagination: { paginationKey: '', paginationLoading: false, hasMore: true },
    eventResults: {},
    fetchItem: requestInitialState,
    linkedEvents: {},
  },
  filters: {
    date: Date.now(),
    inputSearch: '',
    currentSportId: FOOTBALL,
    isByLiveResults: false,
    expandedEventsStat: [],
    expandedTournamentsStat: [],
  },
};

const end = (request: RequestState, error: ErrorPayload | null = null) => {
  request.loading = false;
  request.loaded ||= !error;
  request.error = error;
};

const chooseDay = ({ data, filters }: ResultsState, date: number) => {
  filters.date = date;
  filters.championshipId = undefined;
  data.resultsBySportAndTournament = {};
  data.pagination = initialState.data.pagination;
  data.fetchItems = { ...requestInitialState, loading: true };
  data.fetchCountersItems = { ...requestInitialState, loading: true };
};

const unfoldAll = (filters: ResultsState['filters'], results: GroupedResults) => {
  const groups = Object.values(results[filters.currentSportId] ?? {});
  filters.expandedTournamentsStat = groups.map(({ tournament }) => tournament.id);
  filters.expandedEventsStat = groups.flatMap(({ events }) => toIdsArray(events));
};

const toggle = (ids: number[], id: number) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

export interface ResultsPayload {
  /**
   * Additional fields for the request that loads the results. The app leaves out fields that the server's endpoint
   * ("/event-results" or "/v2/event-results") doesn't support.
   */
  reqData?: ResultsRequest & ResultsRequestV2;
  /** True to add the next page of results to the loaded ones. By default, the loaded results are replaced. */
  paginationFetch?: boolean;
  withoutCounters?: boolean;
  withLinkedEvents?: boolean;
}

interface LoadedResults {
  groupedResults: GroupedResults;
  /** The sport whose stored results `groupedResults` replaces. If undefined, it replaces the results of all sports. */
  sportId?: number;
  paginationFetch?: boolean;
  /** The key for requesting the next page of results. Null if there are no more results. */
  paginationKey?: string | null;
}

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchResultsBySports: ({ data }, _: PayloadAction<{ sportIds: number[] }>) =>
      startRequest(data.fetchItems),
    /** @kept This app never dispatches this action. */
    fetchResults: ({ data }, { payload }: PayloadAction<ResultsPayload>) => {
      const isFurther = !!payload.paginationFetch;
      data.fetchItems.loading = !isFurther;
      data.fetchItems.error = null;
      data.pagination.paginationLoading = isFurther;
    },
    fetchResultsSuccess: ({ data, filters }, { payload }: PayloadAction<LoadedResults>) => {
      const { groupedResults, sportId, paginationFetch, paginationKey } = payload;
      const { resultsBySportAndTournament: shown } = data;
      let results = groupedResults;
      if (paginationFetch) results = addResults(shown, groupedResults);
      else if (sportId) results = { ...shown, [sportId]: {}, ...groupedResults };
      data.resultsBySportAndTournament = results;
      data.pagination = { paginationKey, paginationLoading: false, hasMore: paginationKey !== null };
      if (Object.keys(groupedResults).length > 0) unfoldAll(filters, results);
      end(data.fetchItems);
    },
    fetchResultsError: ({ data }, { payload }: PayloadAction<ErrorPayload>) => {
      data.pagination.paginationLoading = false;
      end(data.fetchItems, payload);
    },

    fetchResultCounters: ({ data }, _: PayloadAction<{ aggregateByGeneric?: boolean }>) =>
      startRequest(data.fetchCountersItems),
    fetchResultCountersSuccess: ({ data }, { payload }: PayloadAction<{ items: SportCounter[] }>) => {
      data.resultCountersBySport = toIdsMap(payload.items);
      end(data.fetchCountersItems);
    },
    fetchResultCountersError: ({ data }, { payload }: PayloadAction<ErrorPayload>) =>
      end(data.fetchCountersItems, payload),

    /** @kept This app never dispatches this action. */
    fetchEventResults: ({ data }, _: PayloadAction<{ eventId: number }>) => startRequest(data.fetchItem),
    fetchEventResultsSuccess: ({ data }) => end(data.fetchItem),
    fetchEventResultsError: ({ data }, { payload }: PayloadAction<ErrorPayload>) =>
      end(data.fetchItem, payload),
    updateEventResults: ({ data }, { payload }: PayloadAction<{ eventResults: EventResult[] }>) =>
      void Object.assign(data.eventResults, toIdsMap(payload.eventResults)),

    renewResults: (_state, _: PayloadAction<{ ids: number[] }>) => {},
    renewResultsSuccess: ({ data }, { payload }: PayloadAction<{ eventResults: EventResult[] }>) => {
      const shown = original(data.resultsBySportAndTournament) ?? {};
      // Freeze the object with all results, because the store skips frozen objects. It would otherwise freeze each of
      // the thousands of results, which takes long.
      data.resultsBySportAndTournament = Object.freeze(renewResults(shown, payload.eventResults));
    },

    fetchLinkedEvents: (_state, _: PayloadAction<{ events: EventResult[] }>) => {},
    fetchLinkedEventsSuccess: ({ data }, { payload }: PayloadAction<{ items: EventResult[] }>) =>
      void Object.assign(data.linkedEvents, toIdsMap(payload.items)),

    setDateFilter: (state, { payload }: PayloadAction<{ date: number }>) => chooseDay(state, payload.date),
    resetDatePickerRangeValues: (state) => chooseDay(state, Date.now()),
    setSearchResultsFilter: ({ filters }, { payload }: PayloadAction<{ text: string }>) => {
      filters.inputSearch = payload.text;
    },
    /** @kept This app never dispatches this action. */
    setCurrentSportIdFilter: ({ data, filters }, { payload }: PayloadAction<{ sportId: number }>) => {
      filters.currentSportId = payload.sportId;
      filters.championshipId = undefined;
      filters.inputSearch = '';
      data.pagination = initialState.data.pagination;
      startRequest(data.fetchItems);
    },
    setChampionshipFilter: ({ filters }, { payload }: PayloadAction<{ championshipId?: string }>) => {
      filters.championshipId = payload.championshipId;
    },
    /** @kept This app never dispatches this action. */
    toggleIsLiveEventsFilter: ({ filters }) => {
      filters.isByLiveResults = !filters.isByLiveResults;
    },
    /** @kept This app never dispatches this action. */
    toggleExpandedEventStatFilter: ({ filters }, { payload }: PayloadAction<{ id: number }>) => {
      filters.expandedEventsStat = toggle(filters.expandedEventsStat, payload.id);
    },
    /** @kept This app never dispatches this action. */
    toggleExpandedTournamentStatFilter: ({ filters }, { payload }: PayloadAction<{ id: number }>) => {
      filters.expandedTournamentsStat = toggle(filters.expandedTournamentsStat, payload.id);
    },
    /**
     * @kept This app never dispatches this action. Collapses all results and tournaments, or expands all of them if none
     * is expanded.
     */
    toggleAllExpandedEventStatFilter: ({ data, filters }) => {
      const { expandedEventsStat, expandedTournamentsStat } = filters;
      const areSomeUnfolded = expandedEventsStat.length + expandedTournamentsStat.length > 0;
      unfoldAll(filters, areSomeUnfolded ? {} : data.resultsBySportAndTournament);
    },
  },
});

export const { actions: resultsProviderActions, reducer } = slice;
