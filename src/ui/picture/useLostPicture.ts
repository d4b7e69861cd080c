import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { container } from '@/core/ioc';
import { getRetryInterval } from '@/core/retry';
import { INetworkServiceTid } from '@/core/services/network-service';

/** Nobody tells a picture that got lost from one that doesn't exist: each is asked for less and less often. */
const PATIENCE = { maxInterval: 5 * 60_000 };

/**
 * Asks again for a picture that didn't come, also when a lost connection is back. Whoever draws the picture does so
 * anew for each try, under its number as a key, and says how it went.
 */
export const useLostPicture = () => {
  const [failures, setFailures] = useState(0);
  const [tries, setTries] = useState(0);

  useEffect(() => {
    if (!failures) return;
    const tryAgain = () => {
      stop();
      setTries((count) => count + 1);
    };
    const timer = setTimeout(tryAgain, getRetryInterval(failures - 1, PATIENCE));
    const network = container.get(INetworkServiceTid);
    const stopWatching = reaction(
      () => network.isConnected,
      (isConnected) => isConnected && tryAgain(),
    );
    const stop = () => {
      clearTimeout(timer);
      stopWatching();
    };
    return stop;
  }, [failures]);

  return {
    tries,
    isLost: failures > 0,
    noteFailure: () => setFailures((count) => count + 1),
    noteSuccess: () => setFailures(0),
  };
};
