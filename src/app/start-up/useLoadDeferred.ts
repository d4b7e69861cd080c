import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { loadDeferred } from '@/core/later';
import type { RootState } from '@/core/store';
import { selectUpcomingEventsCurrentSportId } from '@/event-lists/home/data/selectors';

/** In which the first odds are drawn. */
const DRAWING = 500;
/** For a start that gets none. */
const LONGEST_WAIT = 5000;

/** Lets the code of all other screens follow the first odds. */
export const useLoadDeferred = () => {
  const { getState, subscribe } = useStore<RootState>();
  useEffect(() => {
    let timer = setTimeout(loadDeferred, LONGEST_WAIT);
    const look = () => {
      if (selectUpcomingEventsCurrentSportId(getState()) === 0) return;
      unsubscribe();
      clearTimeout(timer);
      timer = setTimeout(loadDeferred, DRAWING);
    };
    const unsubscribe = subscribe(look);
    look();
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [getState, subscribe]);
};
