import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { selectUpcomingEventsLoading } from '@/event-lists/home/data/selectors';

/** Requests that aren't needed for the first odds wait until these odds have loaded, but not longer than this. */
const MAX_WAIT_MS = 5000;

/** Returns true until the first odds have loaded or failed to load, but not for longer than some seconds. */
export const useAreOddsAwaited = () => {
  const areLoading = useAppSelector(selectUpcomingEventsLoading);
  const [areAwaited, setAreAwaited] = useState(true);
  useEffect(() => {
    if (!areLoading) setAreAwaited(false);
  }, [areLoading]);
  useEffect(() => {
    const timer = setTimeout(() => setAreAwaited(false), MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return areAwaited;
};
