import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectIsEventFavourite } from './selectors';
import { favouritesProviderActions as actions } from './slice';

/** The star of an event. */
export const useToggleEventFavourite = (eventId: number) => {
  const dispatch = useAppDispatch();
  const isEventFavourite = useAppSelector((state) => selectIsEventFavourite(state, eventId));
  const toggleEventFavourite = () => {
    const { createFavouriteEvent, deleteFavouriteEvent } = actions;
    dispatch(isEventFavourite ? deleteFavouriteEvent({ eventId }) : createFavouriteEvent({ eventId }));
  };
  return { isEventFavourite, toggleEventFavourite };
};
