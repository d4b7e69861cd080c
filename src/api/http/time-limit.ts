import { type AxiosAdapter, AxiosError, type AxiosInstance } from 'axios';
import { buildConfig } from '@/platform/build-config';
import { getRequestKey } from '../request/request-key';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Replaces the usual timeout, and isn't extended while other requests wait for their responses. */
    fixedTimeout?: number;
  }
}

/** A read request without a response ends after this time, because the connection may have died without an error. */
const READ_TIMEOUT_MS = Number(buildConfig.REQUEST_TIMEOUT) || 10_000;
/** While the server is slow, read requests wait this many times as long for a response. */
const SLOW_READ_TIMEOUTS = 4;
/**
 * Bets and payments have a longer timeout, because a user who sees an error too early might send the same bet or
 * payment again.
 */
const WRITE_TIMEOUT_MS = 6 * READ_TIMEOUT_MS;

/** Browsers open only so many connections to a server. Further requests wait in line while their timeouts run. */
const BROWSER_CONNECTIONS = 6;

/** Gives each request a timeout. The timeout is longer while many other requests wait for their responses. */
export const addTimeLimit = (client: AxiosInstance) => {
  let unanswered = 0;
  client.interceptors.request.use((request) => {
    unanswered += 1;
    const timeout = request.timeout || (request.method === 'get' ? READ_TIMEOUT_MS : WRITE_TIMEOUT_MS);
    request.timeout = request.fixedTimeout ?? timeout * Math.ceil(unanswered / BROWSER_CONNECTIONS);
    return request;
  });
  client.interceptors.response.use(
    (response) => {
      unanswered -= 1;
      return response;
    },
    (error) => {
      unanswered -= 1;
      throw error;
    },
  );
};

/**
 * Ends a read request if the server sends nothing until the timeout. The timer starts again with each part of the
 * response, because a long list on a bad connection may take longer as a whole.
 *
 * A timeout has one of two causes. If the connection was lost, a new attempt may succeed at once, so timeouts must be
 * short. If the server is slow, short timeouts would end each attempt too early. To find out, one request at a time
 * stays open as a probe after its timeout, while its caller receives the error and can try again. A response to the
 * probe shows that the server is slow. From then on, read requests have a longer timeout. This ends when the server
 * responds quickly again, or when a request gets no response even in the longer time.
 */
export const limitSilence = (send: AxiosAdapter): AxiosAdapter => {
  let probe: AbortController | undefined;
  /** True if the latest response was slow. All read requests then have a longer timeout. */
  let isServerSlow = false;
  /**
   * Read requests whose own latest response was slow. They have a longer timeout even if the server responds quickly to
   * others.
   */
  const slowReads = new Set<string>();

  const setSlow = (key: string, isSlow: boolean) => {
    isServerSlow = isSlow;
    if (isSlow) slowReads.add(key);
    else slowReads.delete(key);
  };

  return (request) => {
    const { method, timeout, signal, url } = request;
    if (method !== 'get' || !timeout) return send(request);

    return new Promise((resolve, reject) => {
      const key = getRequestKey(url);
      const connection = new AbortController();
      const close = () => connection.abort();
      signal?.addEventListener?.('abort', close);

      let timeoutsLeft = SLOW_READ_TIMEOUTS;
      const onTimeout = () => {
        timeoutsLeft -= 1;
        const isSlow = isServerSlow || slowReads.has(key);
        if (timeoutsLeft > 0 && isSlow) return startTimer();
        // Give the next requests the normal timeout, even if the server was slow before. The connection was probably
        // lost, and a new request may succeed at once.
        setSlow(key, false);
        reject(new AxiosError('The server sent nothing in time', AxiosError.ECONNABORTED, request, {}));
        probe ??= connection;
        if (timeoutsLeft > 0 && probe === connection) startTimer();
        else close();
      };
      let timer: ReturnType<typeof setTimeout>;
      const startTimer = () => {
        clearTimeout(timer);
        timer = setTimeout(onTimeout, timeout);
      };
      startTimer();

      let isLate = false;
      // Measure the response time with a timer. The clock would also count the time for which the device sleeps.
      const lateTimer = setTimeout(() => {
        isLate = true;
      }, READ_TIMEOUT_MS);
      const onDownloadProgress = () => {
        clearTimeout(lateTimer);
        startTimer();
      };
      send({ ...request, timeout: 0, signal: connection.signal, onDownloadProgress })
        .then((response) => {
          // The server counts as slow if its response took longer than `READ_TIMEOUT_MS` to begin, or if the server
          // sent nothing for as long as `timeout`.
          setSlow(key, isLate || timeoutsLeft < SLOW_READ_TIMEOUTS);
          resolve(response);
        })
        .catch(reject)
        .finally(() => {
          clearTimeout(timer);
          clearTimeout(lateTimer);
          signal?.removeEventListener?.('abort', close);
          if (probe === connection) probe = undefined;
        });
    });
  };
};
