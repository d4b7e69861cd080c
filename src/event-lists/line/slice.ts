import dayjs from 'dayjs';
import { DATE_FORMAT } from '@/api/date-format';
import { type ErrorPayload, endRequest, type RequestState, requestInitialState } from '@/api/errors';
import type { ItemList } from '@/api/models/lists';
import type { Tournament } from '@/api/models/tournaments';
import { createSlice, type PayloadAction, toIdsArray } from '@/core/store';
import { sortAlphabeticallyByField } from '@/core/utils/sort-alphabetically';
import type { EventsRequest } from '@/sports-data/events/requests/events-request';
import type { EventsResult } from '@/sports-data/events/requests/fetch-payload';
import type { TournamentsRequest } from '@/sports-data/events/requests/tournaments-request';
import { INITIAL_FILTER_PERIOD_ID, initialPeriod, type Period } from './period';

interface LineState {
  /** The ids of each sport's tournaments, sorted by the tournaments' names. */
  tournamentsIdsBySport: Record<number, number[]>;
  /** The ids of each tournament's events, in the server's order. */
  eventsIdsByTournament: Record<number, number[]>;
  /** When the last successful request for each tournament's events was sent, by the device's clock. */
  currentAtByTournament: Record<number, number>;
  /**
   * When the user selects another period, such as the next two hours, the old tournaments stay visible until the new
   * ones have loaded. Contains the ids of sports with such old tournaments, which are removed if the request fails.
   */
  sportsOfLastPeriod: string[];
  tournamentsOfLastPeriod: string[];
  /**
   * The request state for tournaments. An error stays until a request succeeds, so that the error message doesn't
   * flicker during retries.
   */
  fetchItems: RequestState;
  fetchEventsItems: RequestState;
  filters: { isTop: boolean; period: Period; sportId?: number };
  /**
   * `isLoading` becomes true when the user switches between all events and important ("top") ones, and false when the
   * next request for events or tournaments has ended.
   */
  layouts: { isLoading: boolean };
}

declare module '@/core/store/root-state' {
  interface RootState {
    lineProvider: LineState;
  }
}

export const sliceKey = 'lineProvider';

export const initialState: LineState = {
  tournamentsIdsBySport: {},
  eventsIdsByTournament: {},
  currentAtByTournament: {},
  sportsOfLastPeriod: [],
  tournamentsOfLastPeriod: [],
  fetchItems: requestInitialState,
  fetchEventsItems: requestInitialState,
  filters: { isTop: false, period: initialPeriod },
  layouts: { isLoading: false },
};

/**
 * A request with the id of the period in which the listed events start, such as the next two hours. If the user selects
 * another period before the response arrives, the response is ignored.
 */
type Filtered<Request> = Request & Partial<Pick<Period, 'id'>>;

/**
 * Returns whether the user has changed the filters since the app requested a list of events or tournaments. Compares
 * periods by id, because the start and end of a period such as "the next two hours" change every minute.
 */
const isOutdated = ({ filters }: LineState, { top, id }: Filtered<{ top?: boolean | null }>) =>
  (top ?? filters.isTop) !== filters.isTop || (id ?? filters.period.id) !== filters.period.id;

const waitForLists = (state: LineState) => {
  state.layouts.isLoading = true;
  state.tournamentsIdsBySport = {};
  state.eventsIdsByTournament = {};
};

const markLists = (state: LineState) => {
  state.sportsOfLastPeriod = Object.keys(state.tournamentsIdsBySport);
  state.tournamentsOfLastPeriod = Object.keys(state.eventsIdsByTournament);
};

const without = (ids: string[], id: number) => ids.filter((other) => other !== String(id));

interface TournamentsResult {
  reqData: Filtered<TournamentsRequest>;
  resData: ItemList<Tournament>;
}

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchLineTournaments: ({ fetchItems }, _: PayloadAction<{ sportId: number }>) => {
      fetchItems.loading = true;
    },
    fetchLineTournamentsSuccess: (
      state,
      { payload: { reqData, resData } }: PayloadAction<TournamentsResult>,
    ) => {
      if (isOutdated(state, reqData)) return;
      endRequest(state.fetchItems);
      state.layouts.isLoading = false;
      if (!reqData.sportId) return;
      state.tournamentsIdsBySport[reqData.sportId] = toIdsArray(
        sortAlphabeticallyByField(resData.items, 'name'),
      );
      state.sportsOfLastPeriod = without(state.sportsOfLastPeriod, reqData.sportId);
    },
    fetchLineTournamentsError: (state, { payload }: PayloadAction<ErrorPayload>) => {
      endRequest(state.fetchItems, payload);
      state.layouts.isLoading = false;
      for (const id of state.sportsOfLastPeriod) delete state.tournamentsIdsBySport[Number(id)];
    },

    fetchLine: ({ fetchEventsItems }, _: PayloadAction<{ tournamentId: number }>) => {
      fetchEventsItems.loading = true;
    },
    fetchLineSuccess: (
      state,
      {
        payload: { reqData, resData, responseInfo },
      }: PayloadAction<Omit<EventsResult, 'reqData'> & { reqData: Filtered<EventsRequest> }>,
    ) => {
      if (isOutdated(state, reqData)) return;
      endRequest(state.fetchEventsItems);
      state.layouts.isLoading = false;
      if (!reqData.tournamentId) return;
      state.eventsIdsByTournament[reqData.tournamentId] = toIdsArray(resData.items);
      state.currentAtByTournament[reqData.tournamentId] = responseInfo.requestedAt;
      state.tournamentsOfLastPeriod = without(state.tournamentsOfLastPeriod, reqData.tournamentId);
    },
    fetchLineError: (state, { payload }: PayloadAction<ErrorPayload>) => {
      endRequest(state.fetchEventsItems, payload);
      state.layouts.isLoading = false;
      for (const id of state.tournamentsOfLastPeriod) delete state.eventsIdsByTournament[Number(id)];
    },

    toggleFilterIsTop: (state) => {
      state.filters.isTop = !state.filters.isTop;
      waitForLists(state);
    },
    /**
     * Selects the period in which the listed events start. The current lists stay until those for the new period have
     * loaded.
     */
    setFilterPeriod: (state, { payload }: PayloadAction<Partial<Period>>) => {
      const { filters } = state;
      const period = { ...filters.period, ...payload };
      const isAll = period.id === INITIAL_FILTER_PERIOD_ID;
      filters.period = { ...period, applicationTime: isAll ? '' : dayjs().format(DATE_FORMAT) };
      markLists(state);
    },
    /** @kept Not used by this app, but by other apps that share this code and filter tournaments by sport. */
    setFilterSportId: ({ filters }, { payload }: PayloadAction<{ sportId: number }>) => {
      filters.sportId = payload.sportId;
    },
    resetLineFilter: (state) => {
      if (state.filters.isTop) waitForLists(state);
      markLists(state);
      // Create a new object even if no filter was set, because this triggers a reload of the lists.
      state.filters = { isTop: false, period: { ...initialPeriod } };
    },
  },
});

export const { actions: lineProviderActions, reducer } = slice;
