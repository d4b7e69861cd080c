import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store';
import { onReturn } from '@/platform/app-return';
import { repeatWhileVisible } from '@/platform/app-visibility';
import { fetchSportsCounters } from './sports-counters';

export const FOCUS_FETCH_LIVE_POLLING_INTERVAL = 2000;
export const FOCUS_FETCH_LINE_POLLING_INTERVAL = 5000;
const FOCUS_FETCH_SPORTS_COUNTER_POLLING_INTERVAL = 5000;

/**
 * Calls `fetch` while the screen is focused and the app is visible: immediately, at each interval, after the device
 * has slept, and whenever `fetch` changes. Memoize `fetch`, and don't let it depend on the response, or it would be
 * called endlessly.
 */
export const useFocusFetch = (fetch: () => void, interval: number) =>
  useFocusEffect(
    useCallback(() => {
      fetch();
      const stop = repeatWhileVisible(fetch, interval);
      const stopWatching = onReturn(fetch);
      return () => {
        stop();
        stopWatching();
      };
    }, [fetch, interval]),
  );

/** Keeps the list of sports with live or upcoming events current while the screen is focused. */
export const useFocusFetchSportsCounters = (menu: 'live' | 'line') => {
  const dispatch = useAppDispatch();
  const fetchCounters = useCallback(() => fetchSportsCounters(menu, dispatch), [menu, dispatch]);
  useFocusFetch(fetchCounters, FOCUS_FETCH_SPORTS_COUNTER_POLLING_INTERVAL);
};
