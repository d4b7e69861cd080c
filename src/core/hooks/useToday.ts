import { useSyncExternalStore } from 'react';
import { formattedDate } from '../dates/format';

/** Not one timer until midnight: a device sleeps, travels and has its clock set. */
const CHECK_INTERVAL = 20_000;

const follow = (tell: () => void) => {
  const timer = setInterval(tell, CHECK_INTERVAL);
  return () => clearInterval(timer);
};
const getToday = () => formattedDate();

/** Draws what names a day by "today" or "tomorrow" anew when the device's day ends. */
export const useToday = () => useSyncExternalStore(follow, getToday);
