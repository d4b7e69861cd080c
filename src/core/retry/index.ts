export const MIN_INTERVAL = 2000;
export const MAX_INTERVAL = 30000;
export const FACTOR = 2;
export const MAX_ATTEMPTS = 5;
export const RANDOMIZE = true;

export interface RetryOptions {
  /** Tries after the first one. */
  maxAttempts?: number;
  minInterval?: number;
  maxInterval?: number;
  factor?: number;
  randomize?: boolean;
}

export class MaxAttemptsError extends Error {
  constructor(readonly maxAttempts: number) {
    super(`Given up after ${maxAttempts} more attempts`);
    this.name = 'MaxAttemptsError';
  }
}

export const sleep = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * About so long, from half of it to half more. Phones that lose a server lose it at one moment: all back at one moment, they
 * would keep it down.
 */
export const spread = (wait: number, longest = Number.POSITIVE_INFINITY) => {
  const shortest = wait / 2;
  return Math.round(shortest + Math.random() * (Math.min(3 * shortest, longest) - shortest));
};

/** The wait before the next try, `waits` of them done: longer each time, and not at the same moment for all. */
export const getRetryInterval = (
  waits: number,
  {
    minInterval = MIN_INTERVAL,
    maxInterval = MAX_INTERVAL,
    factor = FACTOR,
    randomize = RANDOMIZE,
  }: RetryOptions = {},
) => {
  const interval = Math.min(Math.round(factor ** waits * minInterval), maxInterval);
  return randomize ? spread(interval, maxInterval) : interval;
};

/**
 * The same for what the app can't be used without: it is tried quickly several times, and seldom only once the server
 * seems to be down. Then phones that all lost it at one moment come back one after another.
 */
export const getLastingRetryInterval = (waits: number) =>
  waits < MAX_ATTEMPTS ? MIN_INTERVAL : getRetryInterval(waits - MAX_ATTEMPTS + 1);

/** Repeats a request until it succeeds or the tries run out. */
export const withRetry = async <Answer>(
  request: () => Promise<Answer>,
  options: RetryOptions = {},
): Promise<Answer> => {
  const { maxAttempts = MAX_ATTEMPTS } = options;
  for (let waits = 0; ; waits++) {
    try {
      return await request();
    } catch {
      if (waits >= maxAttempts) throw new MaxAttemptsError(maxAttempts);
    }
    await sleep(getRetryInterval(waits, options));
  }
};
