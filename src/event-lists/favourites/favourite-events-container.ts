import { createSlice, type PayloadAction } from '@/core/store';

interface FavouriteEventsContainerState {
  /** The kind of sports whose events are shown; nothing for all. */
  filters: { sportsType?: string };
}

declare module '@/core/store/root-state' {
  interface RootState {
    favouriteEventsContainer: FavouriteEventsContainerState;
  }
}

export const sliceKey = 'favouriteEventsContainer';

/** @kept */
export const initialState: FavouriteEventsContainerState = { filters: {} };

/** @kept For a page of favourites that doesn't give each sport a tab of its own. */
export const { actions: favouriteEventsContainer, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    setFilterSportsType: ({ filters }, { payload }: PayloadAction<string | undefined>) => {
      filters.sportsType = payload;
    },
  },
});
