import type { EventsUpdateMessage } from '@/api/models/events';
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

const REPEATED_RELOAD_MS = 10_000;

/**
 * The server can ask the app to load all odds again ("reload"). `reloadedAt` is when the app last did this. Returns true
 * if the server asks again so soon that it may do so after each connection. For example, the servers behind a load
 * balancer may not know each other's cursors. The app must then wait, because it would otherwise send dozens of
 * requests per second.
 */
export const isRepeatedReload = (reloadInfo: EventsUpdateMessage['reload_info'], reloadedAt: number) =>
  !!reloadInfo && Date.now() - reloadedAt < REPEATED_RELOAD_MS;
