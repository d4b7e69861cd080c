import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** In milliseconds. A page that opens with older odds waits for its first answer. */
const OLD_AT_OPENING = 5000;
/** An open page is told every two to five seconds, and by a slow server a little later. */
const OLD_WHILE_OPEN = 12_000;

/** Whether a page's odds may have moved unseen. Pass when they were last known to be current, by the device's clock. */
export const useIsOutdated = (currentAt: number | undefined) => {
  const [outdated, setOutdated] = useState(() =>
    currentAt !== undefined && Date.now() - currentAt > OLD_AT_OPENING ? currentAt : undefined,
  );
  useFocusEffect(
    useCallback(() => {
      if (currentAt === undefined) return;
      const age = Date.now() - currentAt;
      if (age > OLD_AT_OPENING) {
        setOutdated(currentAt);
        return;
      }
      const timer = setTimeout(() => setOutdated(currentAt), OLD_WHILE_OPEN - age);
      return () => clearTimeout(timer);
    }, [currentAt]),
  );
  return currentAt !== undefined && outdated === currentAt;
};
