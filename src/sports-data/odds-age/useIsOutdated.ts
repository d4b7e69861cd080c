import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

/** In milliseconds. A page that opens with older odds waits for its first answer, and one that gets none says so. */
const SHORT = 5000;
/** An open page is told every two to five seconds, and by a slow server a little later. */
export const LONG = 12_000;

/**
 * Whether a page's odds may have moved unseen. Pass when they were last known to be current, by the device's clock, and
 * whether the last request has failed.
 */
export const useIsOutdated = (currentAt: number | undefined, hasFailed: boolean) => {
  const [outdated, setOutdated] = useState(() =>
    currentAt !== undefined && Date.now() - currentAt > SHORT ? currentAt : undefined,
  );
  useFocusEffect(
    useCallback(() => {
      if (currentAt !== undefined && Date.now() - currentAt > SHORT) setOutdated(currentAt);
    }, [currentAt]),
  );
  useEffect(() => {
    if (currentAt === undefined) return;
    const rest = currentAt + (hasFailed ? SHORT : LONG) - Date.now();
    const timer = setTimeout(() => setOutdated(currentAt), rest);
    return () => clearTimeout(timer);
  }, [currentAt, hasFailed]);
  return currentAt === undefined ? hasFailed : outdated === currentAt;
};
