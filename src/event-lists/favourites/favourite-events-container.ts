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

/**
 * @kept Not used by this app, but by other apps that share this code and show all favourite events in one list, which
 * the user can filter by sport.
 */
export const initialState: FavouriteEventsContainerState = { filters: {} };

/**
 * @kept Not used by this app, but by other apps that share this code and show all favourite events in one list, which
 * the user can filter by sport.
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
