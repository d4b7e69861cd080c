export const MIN_INTERVAL = 2000;
export const MAX_INTERVAL = 30000;
export const FACTOR = 2;
export const MAX_ATTEMPTS = 5;
export const RANDOMIZE = true;

export interface RetryOptions {
  /** How many times a failed request is repeated. The first attempt is not counted. */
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
 * Returns a random time between half and one and a half times `wait`. If many phones lose the connection to a server
 * together, they shouldn't send their next requests together, because this could overload the server.
 */
export const spread = (wait: number, longest = Number.POSITIVE_INFINITY) => {
  const shortest = wait / 2;
  return Math.round(shortest + Math.random() * (Math.min(3 * shortest, longest) - shortest));
};

/** Returns the time to wait before the next attempt. It grows with the number of previous waits and varies randomly. */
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
 * Returns the time to wait before repeating something that the app can't work without, such as loading the list of
 * sports. The first attempts follow quickly. Later ones wait longer, because the server seems to be down.
 */
export const getLastingRetryInterval = (waits: number) =>
  waits < MAX_ATTEMPTS ? MIN_INTERVAL : getRetryInterval(waits - MAX_ATTEMPTS + 1);

/** Repeats a failed request up to `maxAttempts` times. If none of the attempts succeeds, throws an error. */
export const withRetry = async <Result>(
  request: () => Promise<Result>,
  options: RetryOptions = {},
): Promise<Result> => {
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
