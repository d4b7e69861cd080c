import type { AxiosError } from 'axios';
import { isRepeatUseless } from '@/api/errors';
import { call, delay, race } from '@/core/store/effects';

/** A request over a dead connection would otherwise fail only after a minute. */
const LONGEST_SILENCE = 10_000;
const PAUSE = 1000;
const MOST_TRIES = 3;

const NOT_FOUND = 404;

type Send<Answer> = (options: { signal: AbortSignal }) => Promise<Answer>;

/** Sends a change of the basket. Returns no answer if the server doesn't respond in time. */
export function* hearBasket<Answer>(send: Send<Answer>): Generator<unknown, { answer?: Answer }> {
  const connection = new AbortController();
  const heard = yield* race({
    answer: call(send, { signal: connection.signal }),
    isSilent: delay(LONGEST_SILENCE),
  });
  if (!heard.isSilent) return heard;
  connection.abort();
  return {};
}

/**
 * Removes something from the basket, and retries if the request is lost. Otherwise the removed outcomes could return
 * and become part of the next bet. Removing them twice does no harm.
 */
export function* removeSurely(send: Send<unknown>) {
  for (let tries = 1; ; tries++) {
    try {
      const heard = yield* hearBasket(send);
      if ('answer' in heard) return;
    } catch (error) {
      const { response } = error as AxiosError;
      // An earlier attempt was successful, and only its response was lost.
      if (tries > 1 && response?.status === NOT_FOUND) return;
      if (response || isRepeatUseless(error) || tries === MOST_TRIES) throw error;
      yield delay(PAUSE);
    }
    if (tries === MOST_TRIES) throw new Error('The basket is out of reach');
  }
}
