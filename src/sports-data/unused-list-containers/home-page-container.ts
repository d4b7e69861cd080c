import {
  type ErrorPayload,
  endRequest,
  type RequestState,
  requestInitialState,
  startRequest,
} from '@/api/errors';
import type { Banner, BannerList } from '@/api/models/content';
import type { EventsPage } from '@/api/models/events';
import { createSlice, type PayloadAction } from '@/core/store';
import { groupEventItemsBySport } from '../events/utils/event-lists';

interface HomePageState {
  banners: { items: Banner[]; host: string; fetchItems: RequestState };
  topEvents: {
    /** Event ids by sport id, in the server's order. */
    eventsIdsBySport: Record<number, number[]>;
    /** 0 before the first events have loaded. */
    currentSportId: number;
    fetchItems: RequestState;
  };
}

declare module '@/core/store/root-state' {
  interface RootState {
    homePageContainer: HomePageState;
  }
}

/**
 * @kept Not used by this app, but by other apps that share this code. The key of their home page's data in the Redux
 * store.
 */
export const sliceKey = 'homePageContainer';

/**
 * @kept Not used by this app, but by other apps that share this code. The data of their home page before its banners
 * and matches have loaded.
 */
export const initialState: HomePageState = {
  banners: { items: [], host: '', fetchItems: requestInitialState },
  topEvents: { eventsIdsBySport: {}, currentSportId: 0, fetchItems: requestInitialState },
};

/**
 * @kept Not used by this app, but by other apps that share this code and whose home page shows the events that the
 * server has marked as important ("top"), one sport at a time. Stores these events and the page's banners.
 */
export const { actions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchBanners: ({ banners }) => startRequest(banners.fetchItems),
    fetchBannersSuccess: ({ banners }, { payload }: PayloadAction<BannerList>) => {
      banners.items = payload.items;
      banners.host = payload.host;
      endRequest(banners.fetchItems);
    },
    fetchBannersError: ({ banners }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(banners.fetchItems, payload),

    selectTopEventsSport: ({ topEvents }, { payload }: PayloadAction<{ sportId: number }>) => {
      topEvents.currentSportId = payload.sportId;
    },
    fetchTopEvents: ({ topEvents }) => {
      startRequest(topEvents.fetchItems);
      topEvents.fetchItems.loaded = false;
    },
    fetchTopEventsSuccess: ({ topEvents }, { payload }: PayloadAction<{ resData: EventsPage }>) => {
      topEvents.eventsIdsBySport = groupEventItemsBySport(payload.resData.items);
      const [firstSportId] = Object.keys(topEvents.eventsIdsBySport);
      if (firstSportId) topEvents.currentSportId = Number(firstSportId);
      endRequest(topEvents.fetchItems);
      topEvents.fetchItems.loaded = true;
    },
    /** Sets `loaded` even after a failure, because it means that the app no longer waits for the response. */
    fetchTopEventsError: ({ topEvents }, { payload }: PayloadAction<ErrorPayload>) => {
      endRequest(topEvents.fetchItems, payload);
      topEvents.fetchItems.loaded = true;
    },
  },
});
