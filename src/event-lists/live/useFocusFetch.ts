import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store';
import { repeatWhileVisible } from '@/platform/app-visibility';
import { onWake } from '@/platform/sleep';
import { fetchSportsCounters } from './sports-counters';

export const FOCUS_FETCH_LIVE_POLLING_INTERVAL = 2000;
export const FOCUS_FETCH_LINE_POLLING_INTERVAL = 5000;
const FOCUS_FETCH_SPORTS_COUNTER_POLLING_INTERVAL = 5000;

/**
 * Fetches while the screen has focus and the app is in sight: at once, at each interval, after a sleep of the device, and
 * whenever the function is another one. So it may change with what is asked for only: one that changes with the answer
 * would ask without end.
 */
export const useFocusFetch = (fetch: () => void, interval: number) =>
  useFocusEffect(
    useCallback(() => {
      fetch();
      const stop = repeatWhileVisible(fetch, interval);
      const stopWaking = onWake(fetch);
      return () => {
        stop();
        stopWaking();
      };
    }, [fetch, interval]),
  );

/** Keeps the sports of the menu current while the screen has focus. */
export const useFocusFetchSportsCounters = (menu: 'live' | 'line') => {
  const dispatch = useAppDispatch();
  const fetchCounters = useCallback(() => fetchSportsCounters(menu, dispatch), [menu, dispatch]);
  useFocusFetch(fetchCounters, FOCUS_FETCH_SPORTS_COUNTER_POLLING_INTERVAL);
};
