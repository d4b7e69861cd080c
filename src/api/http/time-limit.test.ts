import axios, { type AxiosAdapter, type AxiosProgressEvent } from 'axios';
import { getErrorOrUnknown } from '@/api/errors';
import { limitSilence } from './time-limit';

/** A server that sends one piece every so many milliseconds. */
const answerIn =
  (pieces: number, pause: number): AxiosAdapter =>
  (config) =>
    new Promise((resolve, reject) => {
      let sent = 0;
      const timer = setInterval(() => {
        sent += 1;
        config.onDownloadProgress?.({ loaded: sent } as AxiosProgressEvent);
        if (sent < pieces) return;
        clearInterval(timer);
        resolve({ data: '{}', status: 200, statusText: 'OK', headers: {}, config });
      }, pause);
      config.signal?.addEventListener?.('abort', () => {
        clearInterval(timer);
        reject(new axios.CanceledError());
      });
    });

const read = (server: AxiosAdapter, signal?: AbortSignal) =>
  axios
    .get('/events', { timeout: 10_000, adapter: limitSilence(server), signal })
    .then(({ status }) => status, getErrorOrUnknown);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('waits for a long answer as long as it keeps coming', async () => {
  const answer = read(answerIn(5, 6000));
  await jest.advanceTimersByTimeAsync(30_000);
  await expect(answer).resolves.toBe(200);
  expect(jest.getTimerCount()).toBe(0);
});

it('gives up an answer that has stopped coming', async () => {
  const answer = read(answerIn(2, 11_000));
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(answer).resolves.toMatchObject({ title: 'Request error', message: 'ECONNABORTED' });
  expect(jest.getTimerCount()).toBe(0);
});

it('ends the request of a caller who no longer waits', async () => {
  const caller = new AbortController();
  const answer = read(answerIn(2, 6000), caller.signal);
  await jest.advanceTimersByTimeAsync(1000);
  caller.abort();
  await expect(answer).resolves.toMatchObject({ title: 'canceled' });
  expect(jest.getTimerCount()).toBe(0);
});
