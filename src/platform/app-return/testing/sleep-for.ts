import { onReturn, reportReturn } from '..';

/** Lets the device sleep, and wakes it up. Requires fake timers. */
export const sleepFor = (milliseconds: number) => {
  const since = Date.now();
  jest.setSystemTime(since + milliseconds);
  reportReturn({ cause: 'sleep', since });
};

// Forget the sleep after each test, because the next test starts at an earlier time.
afterEach(() => onReturn(() => {})());
