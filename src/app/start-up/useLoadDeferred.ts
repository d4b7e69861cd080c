import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { loadDeferred } from '@/core/later';
import type { RootState } from '@/core/store';
import { selectUpcomingEventsCurrentSportId } from '@/event-lists/home/data/selectors';

/** After the first odds arrive, the app waits for this time, so that it can show them before it loads more code. */
const RENDER_TIME_MS = 500;
/** After this time, the app loads the code that the first screen doesn't need, even if no odds have arrived. */
const MAX_WAIT_MS = 5000;

/** Loads the code that the first screen doesn't need, after this screen has shown its odds. */
export const useLoadDeferred = () => {
  const { getState, subscribe } = useStore<RootState>();
  useEffect(() => {
    let timer = setTimeout(loadDeferred, MAX_WAIT_MS);
    const check = () => {
      if (selectUpcomingEventsCurrentSportId(getState()) === 0) return;
      unsubscribe();
      clearTimeout(timer);
      timer = setTimeout(loadDeferred, RENDER_TIME_MS);
    };
    const unsubscribe = subscribe(check);
    check();
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [getState, subscribe]);
};
