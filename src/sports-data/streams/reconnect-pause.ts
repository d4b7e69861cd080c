import { getRetryInterval, spread } from '@/core/retry';

const QUICK_ATTEMPTS = 5;
const FIRST_PAUSE_MS = 1000;
const LONGER_EACH_TIME_MS = 2000;
/**
 * After several failures, the app waits much longer before it opens the stream again, because some servers don't offer
 * odds streams at all. Repeated requests keep the odds current in the meantime.
 */
const LATER_PAUSES = { minInterval: 20_000, maxInterval: 300_000 };

/** Returns how many milliseconds to wait before an odds stream reconnects. `failures` counts the failures in a row. */
export const getReconnectPause = (failures: number) =>
  failures < QUICK_ATTEMPTS
    ? spread(FIRST_PAUSE_MS + failures * LONGER_EACH_TIME_MS)
    : getRetryInterval(failures - QUICK_ATTEMPTS, LATER_PAUSES);
