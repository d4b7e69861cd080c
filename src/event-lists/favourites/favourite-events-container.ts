import { createSlice, type PayloadAction } from '@/core/store';

interface FavouriteEventsContainerState {
  /** Shows only events of this sport. Undefined shows all. */
  filters: { sportsType?: string };
}

declare module '@/core/store/root-state' {
  interface RootState {
    favouriteEventsContainer: FavouriteEventsContainerState;
  }
}

export const sliceKey = 'favouriteEventsContainer';

/** @kept Not used by this app, but by other apps that share this code and filter favourite events on a single page. */
export const initialState: FavouriteEventsContainerState = { filters: {} };

/**
 * @kept Not used by this app, but by other apps that share this code and filter favourite events on a single page,
 * instead of one tab for each sport.
 */
export const { actions: favouriteEventsContainer, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    setFilterSportsType: ({ filters }, { payload }: PayloadAction<string | undefined>) => {
      filters.sportsType = payload;
    },
  },
});
