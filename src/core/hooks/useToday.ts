import { useSyncExternalStore } from 'react';
import { formatDate } from '../dates/format';

/** Not one timer until midnight: a device sleeps, travels and has its clock set. */
const CHECK_INTERVAL = 20_000;

const follow = (tell: () => void) => {
  const timer = setInterval(tell, CHECK_INTERVAL);
  return () => clearInterval(timer);
};
const getToday = () => formatDate(undefined, 'YYYY-MM-DDZ');

/** Draws what names a day by "today" or "tomorrow" anew when the device's day ends, or it moves to another time zone. */
export const useToday = () => useSyncExternalStore(follow, getToday);
