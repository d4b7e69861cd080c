import { call, delay } from '@/core/store/effects';

const PAUSES_MS = [3000, 7000];

/**
 * Requests a list three times: immediately, after 3 seconds and after 10 seconds. The server may need some seconds to
 * add what the user has just done, such as a new bet.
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
