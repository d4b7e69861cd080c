import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { selectUpcomingEventsLoading } from '@/event-lists/home/data/selectors';

/**
 * At the app's start, less urgent requests wait until the home page has loaded its first odds, but not longer than
 * this.
 */
const MAX_WAIT_MS = 5000;

/**
 * Returns true from the app's start until the home page has loaded its first odds or failed to load them, but not for
 * longer than some seconds.
 */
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
