import { call, delay } from '@/core/store/effects';

const PAUSES_MS = [3000, 7000];

/**
 * Reads a list now and again after 3 and 10 seconds. The server's list may be some seconds behind, and would otherwise
 * lack what the user has just done.
 */
export const withRepeatedReads = <Payload>(
  read: (payload: Payload) => Generator,
  readAgain: (payload: Payload) => Generator = read,
) =>
  function* (payload: Payload) {
    yield call(read, payload);
    for (const pause of PAUSES_MS) {
      yield delay(pause);
      yield call(readAgain, payload);
    }
  };
