import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { getReturnedAt, onReturn } from '@/platform/app-return';
import { MAX_ODDS_AGE_AFTER_PAUSE_MS, MAX_ODDS_AGE_MS } from './limits';

/**
 * True if the odds on a page may be outdated.
 *
 * @param currentAt When the odds were last known to be current, by the device's clock.
 * @param hasFailed Whether the last request for odds failed.
 */
export const useIsOutdated = (currentAt: number | undefined, hasFailed: boolean) => {
  const isOld = () => currentAt !== undefined && Date.now() - currentAt > MAX_ODDS_AGE_AFTER_PAUSE_MS;
  const [outdated, setOutdated] = useState(() => (isOld() ? currentAt : undefined));
  const returnedAt = useSyncExternalStore(onReturn, getReturnedAt);
  useFocusEffect(
    useEffectEvent(() => {
      if (isOld()) setOutdated(currentAt);
    }),
  );
  const limit = hasFailed ? MAX_ODDS_AGE_AFTER_PAUSE_MS : MAX_ODDS_AGE_MS;
  useEffect(() => {
    if (currentAt === undefined) return;
    // `currentAt` is the time when the odds were last current. If the device's clock was set back since, this time is
    // in the future. Don't wait longer than `limit` even then.
    const rest = Math.min(currentAt + limit - Date.now(), limit);
    const timer = setTimeout(() => setOutdated(currentAt), rest);
    return () => clearTimeout(timer);
  }, [currentAt, limit]);
  if (currentAt === undefined) return hasFailed;
  // Odds can already be outdated when they arrive, if the response took very long or the device was asleep.
  return (
    outdated === currentAt ||
    returnedAt - currentAt > MAX_ODDS_AGE_AFTER_PAUSE_MS ||
    Date.now() - currentAt > MAX_ODDS_AGE_MS
  );
};
