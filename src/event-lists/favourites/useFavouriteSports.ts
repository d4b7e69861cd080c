import { selectAccountUser } from '@/account/provider/selectors';
import { type RootState, useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { selectActiveFavouriteEvents } from '@/sports-data/favourites/selectors';

const selectSportIds = (state: RootState) => {
  const events = selectAccountUser(state) ? selectActiveFavouriteEvents(state) : [];
  return [...new Set(events.map(({ tournament }) => tournament.sportId))].sort(
    (first, second) => first - second,
  );
};

/** Returns the ids of the sports in which the signed-in user has favourite events. */
export const useFavouriteSports = () => useAppSelector(selectSportIds, isEqual);
