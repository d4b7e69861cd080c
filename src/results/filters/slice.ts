import { createSlice, type PayloadAction } from '@/core/store';

export const EResultFilter = {
  ALL: 'All',
  LIVE: 'Live',
  ENDED: 'Ended',
  /** Shows all results, like `ALL`. No screen offers this filter. */
  MY_BETS: 'MyBets',
} as const;
export type EResultFilter = (typeof EResultFilter)[keyof typeof EResultFilter];

interface ResultsFiltersState {
  filters: {
    /** Undefined means all sports. */
    currentSportId?: number;
    filter: EResultFilter;
  };
}

declare module '@/core/store/root-state' {
  interface RootState {
    /** Undefined until the user first opens the screen with the results of matches. */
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
