import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { loadRest } from '@/core/later';
import type { RootState } from '@/core/store';
import { selectUpcomingEventsCurrentSportId } from '@/event-lists/main-page/selectors';

/** For a start that gets no odds. */
const LONGEST_WAIT = 5000;

/** Lets the code of all other screens follow the first odds. */
export const useLoadRest = () => {
  const { getState, subscribe } = useStore<RootState>();
  useEffect(() => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
    };
    const start = () => {
      end();
      void loadRest();
    };
    const look = () => {
      if (selectUpcomingEventsCurrentSportId(getState()) !== 0) start();
    };
    const timer = setTimeout(start, LONGEST_WAIT);
    const unsubscribe = subscribe(look);
    look();
    return end;
  }, [getState, subscribe]);
};
