import { call, delay } from '@/core/store/effects';

/** In milliseconds, one after the other. */
const PAUSES = [3000, 7000];

/**
 * Reads a list again some seconds later. The server's list may be behind: what the user has just done would be missing for
 * as long as he looks.
 */
export const withLaterLooks = <Question>(
  look: (question: Question) => Generator,
  lookAgain: (question: Question) => Generator = look,
) =>
  function* (question: Question) {
    yield call(look, question);
    for (const pause of PAUSES) {
      yield delay(pause);
      yield call(lookAgain, question);
    }
  };
