import { AppState } from 'react-native';
import type { Sleep } from '.';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

const start = () => {
  let changeSight = (_state: string) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeSight = listener as typeof changeSight;
    return { remove: () => {} } as never;
  });
  const sleep: typeof import('.') = jest.requireActual('.');
  const sleeps: Sleep[] = [];
  const stop = sleep.onWake((slept) => sleeps.push(slept));
  return { ...sleep, sleeps, stop, changeSight };
};

it('tells of a sleep at the first sign of life, be it a press', () => {
  jest.isolateModules(() => {
    const { sleeps, stop, noticeSleep, getWokeAt } = start();
    jest.advanceTimersByTime(60_000);
    expect([noticeSleep(), sleeps]).toEqual([false, []]);

    // The clock goes on meanwhile, timers don't.
    jest.setSystemTime(90_000);
    expect([noticeSleep(), noticeSleep()]).toEqual([true, false]);
    jest.setSystemTime(120_000);
    jest.advanceTimersByTime(1000);
    expect(sleeps).toEqual([
      { since: 60_000, wasInSight: true },
      { since: 90_000, wasInSight: true },
    ]);
    expect(getWokeAt()).toBe(121_000);

    // Set back by an hour or so, a clock doesn't tell what has passed.
    jest.setSystemTime(20_000);
    jest.advanceTimersByTime(1000);
    expect(sleeps[2]).toEqual({ since: 21_000, wasInSight: true });
    stop();
    expect(jest.getTimerCount()).toBe(0);
  });
});

it('takes a hidden app for a sleeping one, and a busy device or a short look elsewhere for neither', () => {
  jest.isolateModules(() => {
    const { sleeps, stop, changeSight, noticeSleep } = start();
    const hideFor = (milliseconds: number) => {
      changeSight('background');
      jest.advanceTimersByTime(milliseconds);
      expect(noticeSleep()).toBe(false);
      changeSight('active');
    };
    jest.setSystemTime(3000);
    jest.advanceTimersByTime(1000);
    hideFor(3000);
    expect(sleeps).toEqual([]);
    hideFor(60_000);
    expect(sleeps).toEqual([{ since: 7000, wasInSight: false }]);
    stop();
  });
});
