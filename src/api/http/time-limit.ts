import { type AxiosAdapter, AxiosError, type AxiosInstance } from 'axios';
import { buildConfig } from '@/platform/build-config';

/** On a connection that died without an error nothing else ends a request. */
const READ_LIMIT = Number(buildConfig.REQUEST_TIMEOUT) || 10_000;
/** A bet or a payment may take the server longer, and is better waited for than sent again by the user. */
const WRITE_LIMIT = 6 * READ_LIMIT;

/**
 * Browsers open only so many connections to a server, and let further requests wait in line while their clocks run.
 * At the start of the app a slow server would never get to the last of them.
 */
const CONNECTIONS = 6;

/** Gives each request a time limit, and more time behind a line of others. */
export const addTimeLimit = (client: AxiosInstance) => {
  let unanswered = 0;
  client.interceptors.request.use((request) => {
    unanswered += 1;
    const limit = request.timeout || (request.method === 'get' ? READ_LIMIT : WRITE_LIMIT);
    request.timeout = limit * Math.ceil(unanswered / CONNECTIONS);
    return request;
  });
  client.interceptors.response.use(
    (answer) => {
      unanswered -= 1;
      return answer;
    },
    (error) => {
      unanswered -= 1;
      throw error;
    },
  );
};

/**
 * Ends a read when nothing has come for as long as its limit. The limit as a whole would cut off a long list on a bad
 * connection each time that it is asked for. A write's answer is short, and keeps it.
 */
export const limitSilence =
  (send: AxiosAdapter): AxiosAdapter =>
  async (request) => {
    const { method, timeout: limit, signal } = request;
    if (method !== 'get' || !limit) return send(request);

    const connection = new AbortController();
    const giveUp = () => connection.abort();
    signal?.addEventListener?.('abort', giveUp);
    let timer = setTimeout(giveUp, limit);
    const waitOn = () => {
      clearTimeout(timer);
      timer = setTimeout(giveUp, limit);
    };
    try {
      return await send({ ...request, timeout: 0, signal: connection.signal, onDownloadProgress: waitOn });
    } catch (error) {
      if (!connection.signal.aborted || signal?.aborted) throw error;
      throw new AxiosError(`Nothing came for ${limit} ms`, AxiosError.ECONNABORTED, request, {});
    } finally {
      clearTimeout(timer);
      signal?.removeEventListener?.('abort', giveUp);
    }
  };
