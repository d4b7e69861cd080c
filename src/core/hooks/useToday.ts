import { useSyncExternalStore } from 'react';
import { formatDate } from '../dates/format';

/**
 * Check the date repeatedly instead of waiting until midnight, because the device may sleep, travel or change its
 * clock.
 */
const CHECK_INTERVAL_MS = 20_000;

const follow = (onCheck: () => void) => {
  const timer = setInterval(onCheck, CHECK_INTERVAL_MS);
  return () => clearInterval(timer);
};
const getToday = () => formatDate(undefined, 'YYYY-MM-DDZ');

/**
 * Renders the component again when a new day starts or the device's time zone changes. Components need this if they
 * show "today" or "tomorrow".
 */
export const useToday = () => useSyncExternalStore(follow, getToday);
