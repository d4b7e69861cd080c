const ATTEMPTS = 5;
const FIRST_WAIT = 1000;
const LONGER_EACH_TIME = 2000;

interface Reconnects {
  /** The wait before the stream is opened again; nothing after too many errors in a row. */
  takeWait(): number | undefined;
  /** A message has come: the next error is the first one again. */
  restore(): void;
}

/** Kept for all streams of one kind. */
export const createReconnects = (): Reconnects => {
  let errors = 0;
  return {
    takeWait: () => {
      const wait = errors < ATTEMPTS ? FIRST_WAIT + errors * LONGER_EACH_TIME : undefined;
      errors += 1;
      return wait;
    },
    restore: () => {
      errors = 0;
    },
  };
};
