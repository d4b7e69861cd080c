import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { container } from '@/core/ioc';
import { getRetryInterval } from '@/core/retry';
import { INetworkServiceTid } from '@/core/services/network-service';

/**
 * Retry less and less often, because the image may not exist. The app can't distinguish a missing image from a lost
 * connection.
 */
const RETRY_OPTIONS = { maxInterval: 5 * 60_000 };

/**
 * Loads an image again if it has failed: after a delay, and when the device is online again. Pass these values to the
 * image: `tries` as `key`, `reportFailure` as `onError` and `reportSuccess` as `onLoad`.
 */
export const useImageRetry = () => {
  const [failures, setFailures] = useState(0);
  const [tries, setTries] = useState(0);

  useEffect(() => {
    if (!failures) return;
    const tryAgain = () => {
      stop();
      setTries((count) => count + 1);
    };
    const timer = setTimeout(tryAgain, getRetryInterval(failures - 1, RETRY_OPTIONS));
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
    hasFailed: failures > 0,
    reportFailure: () => setFailures((count) => count + 1),
    reportSuccess: () => setFailures(0),
  };
};
