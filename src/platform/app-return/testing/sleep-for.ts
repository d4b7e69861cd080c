import { onReturn, reportReturn } from '..';

/** Simulates a device that sleeps for this time and then wakes up. Requires fake timers. */
export const sleepFor = (milliseconds: number) => {
  const since = Date.now();
  jest.setSystemTime(since + milliseconds);
  reportReturn({ cause: 'sleep', since });
};

// After each test, add and remove a listener. When the last listener is removed, the app forgets when the device last
// woke up. This is necessary, because the next test may set the clock to an earlier time.
afterEach(() => onReturn(() => {})());
