import {
  type ErrorPayload,
  endRequest,
  type RequestState,
  requestInitialState,
  startRequest,
} from '@/api/errors';
import type { ItemList } from '@/api/models/lists';
import type { Tournament } from '@/api/models/tournaments';
import { createSlice, type PayloadAction, toIdsArray } from '@/core/store';
import { sortAlphabeticallyByField } from '@/core/utils/sort-alphabetically';

interface LineTournamentsState {
  /** Tournament ids by sport id, in the order of the tournaments' names. */
  tournamentsIdsBySport: Record<number, number[]>;
  fetchItems: RequestState;
  filters: { isTop: boolean };
  /**
   * True after the user has switched between all tournaments and only popular ones, until they have loaded. Meanwhile,
   * the user can't switch back.
   */
  layouts: { isLoading: boolean };
}

declare module '@/core/store/root-state' {
  interface RootState {
    lineTournamentsContainer: LineTournamentsState;
  }
}

/** @kept Not used by this app, but by other apps that share this code and list tournaments with upcoming events. */
export const sliceKey = 'lineTournamentsContainer';

/** @kept Not used by this app, but by other apps that share this code and list tournaments with upcoming events. */
export const initialState: LineTournamentsState = {
  tournamentsIdsBySport: {},
  fetchItems: requestInitialState,
  filters: { isTop: false },
  layouts: { isLoading: false },
};

interface TournamentsResult {
  reqData: { sportId?: number | null };
  resData: ItemList<Tournament>;
}

/** @kept Not used by this app, but by other apps that share this code and list tournaments with upcoming events. */
export const { actions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchLineTournaments: ({ fetchItems }) => startRequest(fetchItems),
    refreshLineTournaments: ({ fetchItems }) => {
      startRequest(fetchItems);
      fetchItems.refreshLoading = true;
    },
    fetchLineTournamentsSuccess: (state, { payload }: PayloadAction<TournamentsResult>) => {
      endRequest(state.fetchItems);
      state.layouts.isLoading = false;
      const { sportId } = payload.reqData;
      if (!sportId) return;
      const shown = payload.resData.items.filter(({ top }) => top || !state.filters.isTop);
      state.tournamentsIdsBySport[sportId] = toIdsArray(sortAlphabeticallyByField(shown, 'name'));
    },
    fetchLineTournamentsError: ({ fetchItems, layouts }, { payload }: PayloadAction<ErrorPayload>) => {
      endRequest(fetchItems, payload);
      layouts.isLoading = false;
    },
    toggleFilterIsTop: (state) => {
      if (state.layouts.isLoading) return;
      state.filters.isTop = !state.filters.isTop;
      state.layouts.isLoading = true;
      state.tournamentsIdsBySport = {};
    },
  },
});
