import { type RootState, useAppSelector } from '@/core/store';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import { selectAccountUser } from '@/sports-data/account-state';
import { selectFavouriteEvents } from '@/sports-data/favourites/selectors';

const selectSportIds = (state: RootState) => {
  const events = selectAccountUser(state) ? selectFavouriteEvents(state) : [];
  return [...new Set(events.map(({ tournament }) => tournament.sportId))].sort(
    (first, second) => first - second,
  );
};

/** The sports in which the signed-in user has favourite events. */
export const useFavouriteSports = () => useAppSelector(selectSportIds, isEqualDepth);
