import { type AxiosError, isAxiosError, isCancel } from 'axios';
import { getRetryInterval } from '@/core/retry';
import { readIsConnected, watchConnection } from '@/platform/network';
import { getRequestKey } from './request-key';

/**
 * If a GET request keeps failing for longer than this, the app repeats it less often, so that it doesn't overload the
 * server.
 */
const TOLERATED_MS = 60_000;
const LONGEST_DELAY_MS = 20_000;
/** Limits the delay that a server can ask for by its "Retry-After" header. */
const LONGEST_REQUESTED_DELAY_MS = 120_000;
/**
 * The app delays a GET request that keeps failing. If its last failure is older than this, the next failure counts as
 * the first.
 */
const SERIES_END_MS = 180_000;
/** The server counts as down if no request has succeeded for this long. */
const OUTAGE_MS = 20_000;

/**
 * If a GET request keeps failing, the app pauses before it sends the request again. Users can pull down a list to
 * request its data sooner, but only if the last attempt was at least this long ago.
 */
const USER_REFRESH_INTERVAL_MS = 10_000;
/**
 * If the user pulls down a list to refresh it, the app may request the list even during a pause after failed requests.
 * This only applies to a request that starts within this time after the pull.
 */
const REFRESH_START_MS = 1000;

let userRefreshedAt = Number.NEGATIVE_INFINITY;

/**
 * Call this before refreshing a list that the user has pulled down. The list's read request is then sent even if the
 * server has asked for a pause, because users would otherwise believe that the refresh doesn't work.
 */
export const allowUserRefresh = () => {
  userRefreshedAt = Date.now();
};

interface FailingRead {
  sentAt: number;
  firstFailureAt: number;
  lastFailureAt: number;
  delays: number;
  /** Until this time, the app doesn't send the failed request again. Callers get `error` at once. */
  delayedUntil: number;
  error: AxiosError;
}

/** A failure with a status below 300 is a response with invalid content. */
const isServerFailure = (status: number) => status >= 500 || status === 429 || status < 300;

/** Reads the "Retry-After" header, which contains seconds or a date. */
const getRequestedDelay = ({ response }: AxiosError) => {
  const retryAfter = response?.headers['retry-after'];
  if (typeof retryAfter !== 'string') return 0;
  const delay = /^\d+$/.test(retryAfter) ? Number(retryAfter) * 1000 : Date.parse(retryAfter) - Date.now();
  return Math.min(Math.max(delay || 0, 0), LONGEST_REQUESTED_DELAY_MS);
};

interface Request {
  method?: string;
  url?: string;
  /**
   * True for data about the user's account, bets and payments. Such a request is always sent at once, even if the
   * previous one has failed.
   */
  isUrgent?: boolean;
}

/**
 * Sends a read request less and less often while it keeps failing, so that the polls of all phones don't overload a
 * server that is about to recover. In between, callers get the last error at once. Callers therefore needn't increase
 * the time between their retries.
 */
export const withBackOff = <SentRequest extends Request, Response>(
  send: (request: SentRequest) => Promise<Response>,
) => {
  const failingReads = new Map<string, FailingRead>();
  let isWatchingConnection = false;
  let succeededAt = 0;

  /**
   * Lets the app repeat failed GET requests without a pause, unless the server has asked for one by its "Retry-After"
   * header. If only the device's connection has changed, requests that got an error response still have to wait,
   * because the server caused these errors.
   */
  const endDelays = (cause: 'server works' | 'connection changed') => {
    for (const read of failingReads.values()) {
      const isServerDown = cause === 'connection changed' && !!read.error.response;
      if (isServerDown || getRequestedDelay(read.error)) continue;
      read.delays = 0;
      read.delayedUntil = 0;
    }
  };

  /**
   * The app pauses between requests to an address that keeps failing. The first success ends these pauses. If no other
   * request had succeeded for `OUTAGE_MS`, the server was down, so the pauses for other addresses end, too.
   */
  const onSuccess = (key: string) => {
    failingReads.delete(key);
    const now = Date.now();
    if (now - succeededAt >= OUTAGE_MS) endDelays('server works');
    succeededAt = now;
  };

  const recordFailure = (key: string, error: AxiosError, sentAt: number) => {
    const now = Date.now();
    const previous = failingReads.get(key);
    const isSameSeries = previous && now - previous.lastFailureAt < SERIES_END_MS;
    const { firstFailureAt, delays } = isSameSeries ? previous : { firstFailureAt: now, delays: 0 };
    const isDelayed = now - firstFailureAt >= TOLERATED_MS;
    const ownDelay = isDelayed ? getRetryInterval(delays, { maxInterval: LONGEST_DELAY_MS }) : 0;
    const requestedDelay = getRequestedDelay(error) * (1 + Math.random() / 2);
    failingReads.set(key, {
      sentAt,
      firstFailureAt,
      lastFailureAt: now,
      delays: isDelayed ? delays + 1 : 0,
      delayedUntil: Math.max(sentAt + ownDelay, now + requestedDelay),
      error,
    });
  };

  /** Counts a missing response as a failure of the server, unless the device has no connection. */
  const recordMissingResponse = async (key: string, error: AxiosError, sentAt: number) => {
    if (!isWatchingConnection) watchConnection(() => endDelays('connection changed'));
    isWatchingConnection = true;
    if (await readIsConnected()) recordFailure(key, error, sentAt);
  };

  /**
   * Returns true if this delayed read request may be sent, because the user has just refreshed a list. Each refresh
   * allows one request.
   */
  const takeUserRefresh = (read: FailingRead) => {
    const now = Date.now();
    if (now - userRefreshedAt > REFRESH_START_MS || now - read.sentAt < USER_REFRESH_INTERVAL_MS)
      return false;
    userRefreshedAt = Number.NEGATIVE_INFINITY;
    read.sentAt = now;
    return true;
  };

  return async (request: SentRequest) => {
    const { method, url, isUrgent } = request;
    const canBeDelayed = method?.toUpperCase() === 'GET' && !isUrgent;
    const key = getRequestKey(url);
    // Forget earlier failures if the device's clock was set back since. The pause would otherwise last for hours.
    if (Date.now() < (failingReads.get(key)?.sentAt ?? 0)) failingReads.delete(key);
    const failing = canBeDelayed && failingReads.get(key);
    if (failing && Date.now() < failing.delayedUntil && !takeUserRefresh(failing)) throw failing.error;
    const sentAt = Date.now();
    try {
      const response = await send(request);
      onSuccess(key);
      return response;
    } catch (error) {
      if (!isAxiosError(error) || isCancel(error)) throw error;
      const { response } = error;
      if (response && !isServerFailure(response.status)) onSuccess(key);
      else if (canBeDelayed && response) recordFailure(key, error, sentAt);
      else if (canBeDelayed) void recordMissingResponse(key, error, sentAt);
      throw error;
    }
  };
};
