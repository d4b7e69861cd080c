import { getRetryInterval, spread } from '@/core/retry';

const QUICK_ATTEMPTS = 5;
const FIRST_WAIT = 1000;
const LONGER_EACH_TIME = 2000;
/** A server that has no such stream is asked for it seldom: polls bring the odds meanwhile. */
const LATER_WAITS = { minInterval: 20_000, maxInterval: 300_000 };

interface Reconnects {
  /** The wait before the stream is opened again, longer with each error in a row. */
  takeWait(): number;
  /** A message has come: the next error is the first one again. */
  restore(): void;
}

/** Kept for all streams of one kind. */
export const createReconnects = (): Reconnects => {
  let errors = 0;
  return {
    takeWait: () => {
      const wait =
        errors < QUICK_ATTEMPTS
          ? spread(FIRST_WAIT + errors * LONGER_EACH_TIME)
          : getRetryInterval(errors - QUICK_ATTEMPTS, LATER_WAITS);
      errors += 1;
      return wait;
    },
    restore: () => {
      errors = 0;
    },
  };
};
