import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import type { SportCounter } from '@/api/models/events';
import { createSlice, type PayloadAction, toIdsMap } from '@/core/store';
import type { GroupedResults } from '../grouping';

interface ResultsState {
  data: {
    /** Of the chosen day. Those of a generic sport's children are filed under the generic one. */
    resultsBySportAndTournament: GroupedResults;
    /** `loaded` tells that the server has answered for the chosen day. */
    fetchItems: RequestState;
    /** By sport id. Those of the day before stay until the new ones are there. */
    resultCountersBySport: Record<number, SportCounter>;
    /** `loaded` tells the same of these. */
    fetchCountersItems: RequestState;
  };
  filters: {
    /** Some time of the chosen day, in milliseconds since 1970. */
    date: number;
    inputSearch: string;
    /** Whose championships can be chosen. The results screen has a choice of its own. */
    currentSportId: number;
    /** Without one, all championships. */
    championshipId?: string;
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
  },
  filters: { date: Date.now(), inputSearch: '', currentSportId: FOOTBALL },
};

const start = (request: RequestState) => {
  request.loading = true;
  request.error = null;
};

const end = (request: RequestState, error: ErrorPayload | null = null) => {
  request.loading = false;
  request.loaded ||= !error;
  request.error = error;
};

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchResultsBySports: ({ data }, _: PayloadAction<{ sportIds: number[] }>) => start(data.fetchItems),
    fetchResultsSuccess: ({ data }, { payload }: PayloadAction<{ groupedResults: GroupedResults }>) => {
      data.resultsBySportAndTournament = payload.groupedResults;
      end(data.fetchItems);
    },
    fetchResultsError: ({ data }, { payload }: PayloadAction<ErrorPayload>) => end(data.fetchItems, payload),

    fetchResultCounters: ({ data }, _: PayloadAction<{ aggregateByGeneric?: boolean }>) =>
      start(data.fetchCountersItems),
    fetchResultCountersSuccess: ({ data }, { payload }: PayloadAction<{ items: SportCounter[] }>) => {
      data.resultCountersBySport = toIdsMap(payload.items);
      end(data.fetchCountersItems);
    },
    fetchResultCountersError: ({ data }, { payload }: PayloadAction<ErrorPayload>) =>
      end(data.fetchCountersItems, payload),

    setDateFilter: ({ data, filters }, { payload }: PayloadAction<{ date: number }>) => {
      filters.date = payload.date;
      filters.championshipId = undefined;
      data.resultsBySportAndTournament = {};
      data.fetchItems = { ...requestInitialState, loading: true };
      data.fetchCountersItems = { ...requestInitialState, loading: true };
    },
    setSearchResultsFilter: ({ filters }, { payload }: PayloadAction<{ text: string }>) => {
      filters.inputSearch = payload.text;
    },
    setCurrentSportIdFilter: ({ data, filters }, { payload }: PayloadAction<{ sportId: number }>) => {
      filters.currentSportId = payload.sportId;
      filters.championshipId = undefined;
      filters.inputSearch = '';
      start(data.fetchItems);
    },
    setChampionshipFilter: ({ filters }, { payload }: PayloadAction<{ championshipId?: string }>) => {
      filters.championshipId = payload.championshipId;
    },
  },
});

export const { actions: resultsProviderActions, reducer } = slice;
