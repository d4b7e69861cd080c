import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectIsEventFavourite } from './selectors';
import { favouritesProviderActions as actions } from './slice';

/** Returns whether the event is a favourite, and a function that adds or removes it. */
export const useToggleEventFavourite = (eventId: number) => {
  const dispatch = useAppDispatch();
  const isEventFavourite = useAppSelector((state) => selectIsEventFavourite(state, eventId));
  const toggleEventFavourite = () => {
    const { createFavouriteEvent, deleteFavouriteEvent } = actions;
    dispatch(isEventFavourite ? deleteFavouriteEvent({ eventId }) : createFavouriteEvent({ eventId }));
  };
  return { isEventFavourite, toggleEventFavourite };
};
