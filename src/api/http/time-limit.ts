import { type AxiosAdapter, AxiosError, type AxiosInstance } from 'axios';
import { buildConfig } from '@/platform/build-config';
import { getRequestKey } from '../request/request-key';

/** Ends a request on a connection that died without an error. */
const READ_TIMEOUT_MS = Number(buildConfig.REQUEST_TIMEOUT) || 10_000;
/** A read that keeps timing out may take up to this many times its usual timeout. */
const LARGEST_EXTENSION = 4;
/** The server counts as down if it has sent no response for this long. */
const OUTAGE_MS = 20_000;
/** Bets and payments may take the server longer. Waiting is better than a user who sends them again. */
const WRITE_TIMEOUT_MS = 6 * READ_TIMEOUT_MS;

/** Browsers open only so many connections to a server. Further requests wait in line while their timeouts run. */
const BROWSER_CONNECTIONS = 6;

/** Gives each request a timeout, and a longer one while many others wait for their responses. */
export const addTimeLimit = (client: AxiosInstance) => {
  let unanswered = 0;
  client.interceptors.request.use((request) => {
    unanswered += 1;
    const timeout = request.timeout || (request.method === 'get' ? READ_TIMEOUT_MS : WRITE_TIMEOUT_MS);
    request.timeout = timeout * Math.ceil(unanswered / BROWSER_CONNECTIONS);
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
 * Ends a read if the server sends nothing until the timeout. The timer starts again with each part of the response,
 * because a long list on a bad connection may take longer as a whole.
 *
 * After a timeout, the next attempt of the same read may take twice as long, and the one after that four times, so that
 * slow servers can respond. The usual timeout applies again when the server responds quickly, or if the longest timeout
 * has passed too: the server is then down rather than slow.
 */
export const limitSilence = (send: AxiosAdapter): AxiosAdapter => {
  const extensions = new Map<string, number>();
  /**
   * One function for each waiting read that was sent during an outage. The function restores the read's usual timeout.
   */
  const outageReads = new Set<() => void>();
  let respondedAt = 0;
  /** True after a slow response. Other reads then get more time from the start. */
  let isServerSlow = false;

  return async (request) => {
    const { method, timeout: usualTimeout, signal, url } = request;
    if (method !== 'get' || !usualTimeout) return send(request);

    const key = getRequestKey(url);
    const extension = extensions.get(key) ?? (isServerSlow ? 2 : 1);
    const timeout = extension * usualTimeout;
    const sentAt = Date.now();
    const connection = new AbortController();
    const giveUp = () => connection.abort();
    signal?.addEventListener?.('abort', giveUp);
    let timer = setTimeout(giveUp, timeout);
    const restartTimer = (ms: number) => {
      clearTimeout(timer);
      timer = setTimeout(giveUp, ms);
    };
    const shortenTimeout = () => restartTimer(sentAt + usualTimeout - Date.now());
    if (extension > 1 && sentAt - respondedAt > OUTAGE_MS) outageReads.add(shortenTimeout);
    try {
      const response = await send({
        ...request,
        timeout: 0,
        signal: connection.signal,
        onDownloadProgress: () => {
          outageReads.delete(shortenTimeout);
          restartTimer(timeout);
        },
      });
      respondedAt = Date.now();
      isServerSlow = respondedAt - sentAt >= READ_TIMEOUT_MS;
      if (!isServerSlow) {
        extensions.delete(key);
        // The server responds quickly again. It has probably lost the reads from the outage, so let them time out
        // earlier.
        for (const shortenTimeout of outageReads) shortenTimeout();
      }
      return response;
    } catch (error) {
      if (!connection.signal.aborted || signal?.aborted) throw error;
      if (extension < LARGEST_EXTENSION) extensions.set(key, 2 * extension);
      else extensions.delete(key);
      throw new AxiosError('The server sent nothing in time', AxiosError.ECONNABORTED, request, {});
    } finally {
      outageReads.delete(shortenTimeout);
      clearTimeout(timer);
      signal?.removeEventListener?.('abort', giveUp);
    }
  };
};
