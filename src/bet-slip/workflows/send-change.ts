import type { AxiosError } from 'axios';
import { isRepeatUseless } from '@/api/errors';
import { call, delay, race } from '@/core/store/effects';

/**
 * Stop waiting for the response to a change of the bet slip after this time. If the connection is dead, the request
 * would otherwise fail only after a minute.
 */
const RESPONSE_TIMEOUT_MS = 10_000;
const RETRY_DELAY_MS = 1000;
const MAX_ATTEMPTS = 3;

export const NOT_FOUND = 404;

type Send<Result> = (options: { signal: AbortSignal }) => Promise<Result>;

/**
 * Sends a change of the bet slip to the server. Returns an object without `response` if the server doesn't respond in
 * time.
 */
export function* sendChange<Result>(send: Send<Result>): Generator<unknown, { response?: Result }> {
  const connection = new AbortController();
  const result = yield* race({
    response: call(send, { signal: connection.signal }),
    isTimedOut: delay(RESPONSE_TIMEOUT_MS),
  });
  if (!result.isTimedOut) return result;
  connection.abort();
  return {};
}

/**
 * Removes outcomes from the bet slip on the server, and retries if the request is lost. Otherwise, the outcomes could
 * return and become part of the next bet. Removing them twice does no harm.
 */
export function* sendRemoval(send: Send<unknown>) {
  for (let tries = 1; ; tries++) {
    try {
      const result = yield* sendChange(send);
      if ('response' in result) return;
    } catch (error) {
      const { response } = error as AxiosError;
      // The server doesn't find the outcomes, because an earlier attempt has already removed them. Only its response
      // was lost.
      if (tries > 1 && response?.status === NOT_FOUND) return;
      if (response || isRepeatUseless(error) || tries === MAX_ATTEMPTS) throw error;
      yield delay(RETRY_DELAY_MS);
    }
    if (tries === MAX_ATTEMPTS) throw new Error('The server does not respond to changes of the basket');
  }
}
