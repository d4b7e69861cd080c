import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import { createSlice, type PayloadAction } from '@/core/store';
import { ESportsCounterType } from '@/sports-data/counters/counter-types';
import { DefaultCountersReq } from '@/sports-data/counters/requests';
import type { EventCountersById } from '@/sports-data/counters/slice';
import type { EventResultCountersRequest } from '../server/requests';

interface ResultCounters {
  /** Null until the server has sent how many match results each sport and tournament has. */
  data: EventCountersById | null;
  fetchItems: RequestState;
}

interface ResultCountersState {
  eventResultCounters: Partial<Record<ESportsCounterType, ResultCounters>>;
}

declare module '@/core/store/root-state' {
  interface RootState {
    resultCountersProvider: ResultCountersState;
  }
}

export const sliceKey = 'resultCountersProvider';

export const initialState: ResultCountersState = { eventResultCounters: {} };

interface Keyed {
  key: ESportsCounterType;
}

interface CountersPayload extends Keyed {
  reqData: EventResultCountersRequest;
  aggregateByGeneric?: boolean;
}

const start = (
  { eventResultCounters }: ResultCountersState,
  { payload: { key } }: PayloadAction<CountersPayload>,
) => {
  const { data = null, fetchItems = requestInitialState } = eventResultCounters[key] ?? {};
  eventResultCounters[key] = { data, fetchItems: { ...fetchItems, loading: true, error: null } };
};

const end = (counters?: ResultCounters, error: ErrorPayload | null = null) => {
  if (!counters) return;
  const loaded = counters.fetchItems.loaded || !error;
  counters.fetchItems = { ...requestInitialState, loaded, error };
};

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    /**
     * @kept Not used by this app, but by other apps that share this code. Requests the number of match results of each
     * sport. Only for servers that send all results of a day at once.
     */
    fetchEventResultCounters: start,
    /** Requests the number of match results of each sport. Only for servers that send the results page by page. */
    fetchEventResultCountersV2: start,
    eventResultCountersChanged: (
      { eventResultCounters },
      { payload: { key, data } }: PayloadAction<Keyed & { data: EventCountersById }>,
    ) => {
      const counters = eventResultCounters[key];
      if (counters) counters.data = data;
    },
    fetchEventResultCountersSuccess: ({ eventResultCounters }, { payload }: PayloadAction<Keyed>) =>
      end(eventResultCounters[payload.key]),
    fetchEventResultCountersError: (
      { eventResultCounters },
      { payload }: PayloadAction<Keyed & { error: ErrorPayload }>,
    ) => end(eventResultCounters[payload.key], payload.error),
  },
});

export const { actions: resultCountersActions, reducer } = slice;

/** Requests the number of results of each sport on the selected day. */
export const fetchResultCountersOfDay = () =>
  resultCountersActions.fetchEventResultCountersV2({
    key: ESportsCounterType.RESULTS,
    reqData: DefaultCountersReq.RESULTS,
  });
