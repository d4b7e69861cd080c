import type { AxiosError } from 'axios';
import { isRepeatUseless } from '@/api/errors';
import { call, delay, race } from '@/core/store/effects';

/** In milliseconds. A connection may have died without an error, and then a request waits for a minute. */
const LONGEST_SILENCE = 10_000;
const PAUSE = 1000;
const MOST_TRIES = 3;

const NOT_FOUND = 404;

type Send<Answer> = (options: { signal: AbortSignal }) => Promise<Answer>;

/** The answer to a change of the basket; none if nothing is heard of it for long. */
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
 * What the user has taken out mustn't come back beside what he chooses next because a request got lost. To remove twice
 * does no harm, so it is tried again until the server answers, or is out of reach.
 */
export function* removeSurely(send: Send<unknown>) {
  for (let tries = 1; ; tries++) {
    try {
      const heard = yield* hearBasket(send);
      if ('answer' in heard) return;
    } catch (error) {
      const { response } = error as AxiosError;
      // An earlier try has done it, and only its answer got lost.
      if (tries > 1 && response?.status === NOT_FOUND) return;
      if (response || isRepeatUseless(error) || tries === MOST_TRIES) throw error;
      yield delay(PAUSE);
    }
    if (tries === MOST_TRIES) throw new Error('The basket is out of reach');
  }
}
