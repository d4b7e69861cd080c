import { createSlice, type PayloadAction } from '@/core/store';

export const EResultFilter = {
  ALL: 'All',
  LIVE: 'Live',
  ENDED: 'Ended',
  /** Keeps all results, as `ALL`. */
  MY_BETS: 'MyBets',
} as const;
export type EResultFilter = (typeof EResultFilter)[keyof typeof EResultFilter];

interface ResultsFiltersState {
  filters: {
    /** Without one, all sports. */
    currentSportId?: number;
    filter: EResultFilter;
  };
}

declare module '@/core/store/root-state' {
  interface RootState {
    /** Comes with the first visit to the results. */
    resultsFiltersContainer?: ResultsFiltersState;
  }
}

export const sliceKey = 'resultsFiltersContainer';

export const initialState: ResultsFiltersState = { filters: { filter: EResultFilter.ALL } };

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    setCurrentSportIdFilter: ({ filters }, { payload }: PayloadAction<{ sportId?: number }>) => {
      filters.currentSportId = payload.sportId;
    },
    setResultsFilter: ({ filters }, { payload }: PayloadAction<{ filter: EResultFilter }>) => {
      filters.filter = payload.filter;
    },
  },
});

export const { actions: resultsFiltersContainerActions, reducer } = slice;
