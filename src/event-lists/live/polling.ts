import { useCallback } from 'react';
import { useFocusFetch } from '@/core/hooks/useFocusFetch';
import { useAppDispatch } from '@/core/store';
import { fetchSportsCounters } from './sports-counters';

export const FOCUS_FETCH_LIVE_POLLING_INTERVAL = 2000;
export const FOCUS_FETCH_LINE_POLLING_INTERVAL = 5000;
const FOCUS_FETCH_SPORTS_COUNTER_POLLING_INTERVAL = 5000;

/** Keeps the list of sports with live or upcoming events current while the screen is focused. */
export const useFocusFetchSportsCounters = (menu: 'live' | 'line') => {
  const dispatch = useAppDispatch();
  const fetchCounters = useCallback(() => fetchSportsCounters(menu, dispatch), [menu, dispatch]);
  useFocusFetch(fetchCounters, FOCUS_FETCH_SPORTS_COUNTER_POLLING_INTERVAL);
};
