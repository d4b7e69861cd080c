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
  const interval = Math.round(factor ** waits * minInterval);
  return Math.min(randomize ? Math.round(interval + Math.random() * 100) : interval, maxInterval);
};

/**
 * The same for what the app can't be used without: it is tried quickly several times, and seldom only once the server
 * seems to be down. Then phones that all lost it at one moment come back one after another.
 */
export const getLastingRetryInterval = (waits: number) => {
  if (waits < MAX_ATTEMPTS) return MIN_INTERVAL;
  const longest = getRetryInterval(waits - MAX_ATTEMPTS + 1, { randomize: false });
  return Math.round(longest * (1 - Math.random() / 4));
};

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
