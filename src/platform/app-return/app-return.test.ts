import { AppState } from 'react-native';
import type { AppReturn } from '.';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

const start = () => {
  let setAppState = (_state: string) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    setAppState = listener as typeof setAppState;
    return { remove: () => {} } as never;
  });
  const appReturn: typeof import('.') = jest.requireActual('.');
  const returns: AppReturn[] = [];
  const stop = appReturn.onReturn((reported) => returns.push(reported));
  return { ...appReturn, returns, stop, setAppState };
};

it('reports a sleep at the next timer or press, also when the clock was set back', () => {
  jest.isolateModules(() => {
    const { returns, stop, detectSleep, getReturnedAt } = start();
    jest.advanceTimersByTime(60_000);
    expect([detectSleep(), returns]).toEqual([false, []]);

    // While a device sleeps, its clock advances, but no timers run.
    jest.setSystemTime(90_000);
    expect([detectSleep(), detectSleep()]).toEqual([true, false]);
    jest.setSystemTime(120_000);
    jest.advanceTimersByTime(1000);
    expect(returns).toEqual([
      { cause: 'sleep', since: 60_000 },
      { cause: 'sleep', since: 90_000 },
    ]);
    expect(getReturnedAt()).toBe(121_000);

    jest.setSystemTime(20_000);
    jest.advanceTimersByTime(1000);
    expect(returns[2]).toEqual({ cause: 'sleep', since: 21_000 });
    stop();
    expect(jest.getTimerCount()).toBe(0);
  });
});

it('reports a return from the background once, unless the user left for a few seconds only', () => {
  jest.isolateModules(() => {
    const { returns, stop, setAppState, detectSleep } = start();
    const leaveFor = (milliseconds: number, ...states: string[]) => {
      for (const state of states) setAppState(state);
      jest.advanceTimersByTime(milliseconds);
      expect(detectSleep()).toBe(false);
      for (const state of [...states].reverse()) setAppState(state);
      setAppState('active');
    };
    // On a busy device, timers run up to some seconds late. The app must not conclude from this that the device has
    // slept.
    jest.setSystemTime(3000);
    jest.advanceTimersByTime(1000);
    leaveFor(3000, 'inactive', 'background');
    expect(returns).toEqual([]);
    leaveFor(60_000, 'inactive', 'background');
    leaveFor(60_000, 'inactive');
    expect(returns).toEqual([
      { cause: 'background', since: 7000 },
      { cause: 'inactive', since: 67_000 },
    ]);
    stop();
  });
});

it('reports the first look at a page that was opened in the background', () => {
  AppState.currentState = 'background';
  jest.isolateModules(() => {
    const { returns, stop, setAppState } = start();
    jest.advanceTimersByTime(60_000);
    setAppState('active');
    expect(returns).toEqual([{ cause: 'background', since: 0 }]);
    stop();
  });
});
