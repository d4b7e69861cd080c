import { createSlice, type PayloadAction } from '@/core/store';
import type { ReferenceLists } from '../../reference/entries';
import { commonDataProviderActions } from '../../reference/slice';
import { fetchReducers } from './fetch-reducers';
import { listReducers } from './list-reducers';
import { outcomeReducers } from './outcome-reducers';
import { type EventsState, initialState } from './state';
import { streamReducers } from './stream-reducers';

declare module '@/core/store/root-state' {
  interface RootState {
    eventsProvider: EventsState;
  }
}

export const sliceKey = 'eventsProvider';

type ListsAction = PayloadAction<{ entries: Partial<ReferenceLists> }>;

/** Markets and outcomes are named and placed by these lists. */
const outdateOutcomes = ({ events }: EventsState, { payload: { entries } }: ListsAction) => {
  if (entries.markets?.items.length || entries.virtualCategories?.items.length)
    events.lastProbabilitiesVersion = {};
};

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: { ...fetchReducers, ...outcomeReducers, ...streamReducers, ...listReducers },
  extraReducers: (builder) => {
    builder
      .addCase(commonDataProviderActions.setCommonData, ({ events }) => {
        events.lastProbabilitiesVersion = {};
      })
      .addCase(commonDataProviderActions.setCommonDataEntries, outdateOutcomes)
      .addCase(commonDataProviderActions.setCommonDataEntriesV2, outdateOutcomes)
      .addCase(commonDataProviderActions.fetchCommonDataSuccess, outdateOutcomes);
  },
});

export const { actions: eventsProviderActions, reducer } = slice;
