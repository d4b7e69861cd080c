import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { getWokeAt, onWake } from '@/platform/sleep';

/**
 * In milliseconds. A page that opens with older odds, or shows them as the device wakes, waits for its first answer, and
 * one that gets none says so.
 */
export const SHORT = 5000;
/**
 * An open page asks every two to five seconds, and by a slow server as soon as it has answered. So its odds get at most as
 * old as two answers take: up to six seconds each they are shown without a break.
 */
export const LONG = 12_000;

/**
 * Whether a page's odds may have moved unseen. Pass when they were last known to be current, by the device's clock, and
 * whether the last request has failed.
 */
export const useIsOutdated = (currentAt: number | undefined, hasFailed: boolean) => {
  const isOld = () => currentAt !== undefined && Date.now() - currentAt > SHORT;
  const [outdated, setOutdated] = useState(() => (isOld() ? currentAt : undefined));
  const wokeAt = useSyncExternalStore(onWake, getWokeAt);
  useFocusEffect(
    useEffectEvent(() => {
      if (isOld()) setOutdated(currentAt);
    }),
  );
  const limit = hasFailed ? SHORT : LONG;
  useEffect(() => {
    if (currentAt === undefined) return;
    // The clock may have been set back since.
    const rest = Math.min(currentAt + limit - Date.now(), limit);
    const timer = setTimeout(() => setOutdated(currentAt), rest);
    return () => clearTimeout(timer);
  }, [currentAt, limit]);
  if (currentAt === undefined) return hasFailed;
  // An answer may be on its way for so long, or across a sleep, that it brings old ones.
  return outdated === currentAt || wokeAt - currentAt > SHORT || Date.now() - currentAt > LONG;
};
