import { getRetryInterval, spread } from '@/core/retry';

const QUICK_ATTEMPTS = 5;
const FIRST_PAUSE_MS = 1000;
const LONGER_EACH_TIME_MS = 2000;
/**
 * After the first attempts, the app reconnects less and less often, because some servers don't offer odds streams.
 * Meanwhile, repeated requests keep the odds current.
 */
const LATER_PAUSES = { minInterval: 20_000, maxInterval: 300_000 };

/** The pause in milliseconds before an odds stream reconnects, after so many failures in a row. */
export const getReconnectPause = (failures: number) =>
  failures < QUICK_ATTEMPTS
    ? spread(FIRST_PAUSE_MS + failures * LONGER_EACH_TIME_MS)
    : getRetryInterval(failures - QUICK_ATTEMPTS, LATER_PAUSES);
