import { createSlice } from '@/core/store';
import { fetchReducers } from './fetch-reducers';
import { outcomeReducers } from './outcome-reducers';
import { type EventsState, initialState } from './state';
import { streamReducers } from './stream-reducers';
import { listReducers } from './unused-list-reducers';

declare module '@/core/store/root-state' {
  interface RootState {
    eventsProvider: EventsState;
  }
}

export const sliceKey = 'eventsProvider';

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: { ...fetchReducers, ...outcomeReducers, ...streamReducers, ...listReducers },
});

export const { actions: eventsProviderActions, reducer } = slice;
