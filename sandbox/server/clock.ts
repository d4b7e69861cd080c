export interface Clock {
  /** Returns the time in milliseconds since 1970. */
  now(): number;
  /**
   * Moves the time forward. Matches, payments and games have been simulated up to the new time when this function
   * returns.
   */
  advance(milliseconds: number): void;
  start(step: (time: number) => void): void;
  stop(): void;
}

/** @kept For tests: a clock that only moves when the test advances it. */
export function manualClock(startTime: number): Clock {
  let time = startTime;
  let step: ((time: number) => void) | undefined;
  return {
    now: () => time,
    advance(milliseconds) {
      time += milliseconds;
      step?.(time);
    },
    start(next) {
      step = next;
    },
    stop() {
      step = undefined;
    },
  };
}

export function realClock(): Clock {
  let skipped = 0;
  let step: ((time: number) => void) | undefined;
  let timer: NodeJS.Timeout | undefined;
  const now = () => Date.now() + skipped;
  return {
    now,
    advance(milliseconds) {
      skipped += milliseconds;
      step?.(now());
    },
    start(next) {
      step = next;
      timer = setInterval(() => next(now()), 1000);
    },
    stop() {
      step = undefined;
      clearInterval(timer);
    },
  };
}
