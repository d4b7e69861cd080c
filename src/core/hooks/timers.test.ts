import { act, render, renderHook } from '@testing-library/react-native';
import { createElement, memo } from 'react';
import { useEventTimeTimer } from './unused-hooks/useEventTimeTimer';
import { useLineFilterPeriodTimesComparison } from './unused-hooks/useLineFilterPeriodTimesComparison';
import { useTimerWithReload } from './unused-hooks/useTimerWithReload';
import { useInterval } from './useInterval';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Moves the clock forward in steps of at most one second, so that the component can render after each step. */
function pass(milliseconds: number) {
  for (let left = milliseconds; left > 0; left -= 1000) {
    act(() => jest.advanceTimersByTime(Math.min(left, 1000)));
  }
}

const Ticking = memo(({ callback }: { callback: () => void }) => {
  useInterval(callback, 1000);
  return null;
});

describe('useInterval', () => {
  interface Props {
    callback: () => void;
    delay: number | null;
    runAtOnce?: boolean;
  }
  const start = (initialProps: Props) =>
    renderHook(({ callback, delay, runAtOnce }: Props) => useInterval(callback, delay, runAtOnce), {
      initialProps,
    });

  it('calls the latest callback without restarting the timer', () => {
    const [first, second] = [jest.fn(), jest.fn()];
    const { rerender, unmount } = start({ callback: first, delay: 5000 });
    pass(3000);
    rerender({ callback: second, delay: 5000 });
    pass(1999);
    expect(second).not.toHaveBeenCalled();
    pass(1);
    expect(second).toHaveBeenCalledTimes(1);
    expect(first).not.toHaveBeenCalled();
    unmount();
    pass(10_000);
    expect(second).toHaveBeenCalledTimes(1);
  });

  it('calls the latest callback of a component that is wrapped in memo', () => {
    const [first, second] = [jest.fn(), jest.fn()];
    const { rerender } = render(createElement(Ticking, { callback: first }));
    rerender(createElement(Ticking, { callback: second }));
    pass(1000);
    expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  });

  it('restarts the timer for a new delay, and stops for null', () => {
    const callback = jest.fn();
    const { rerender } = start({ callback, delay: 5000 });
    pass(3000);
    rerender({ callback, delay: 2000 });
    pass(1999);
    expect(callback).not.toHaveBeenCalled();
    pass(1);
    expect(callback).toHaveBeenCalledTimes(1);
    rerender({ callback, delay: null });
    pass(10_000);
    expect(callback).toHaveBeenCalledTimes(1);
  });

  it('calls the callback immediately if runAtOnce is true, with or without a delay', () => {
    const callback = jest.fn();
    const { rerender } = start({ callback, delay: null, runAtOnce: true });
    expect(callback).toHaveBeenCalledTimes(1);
    rerender({ callback, delay: 1000, runAtOnce: false });
    expect(callback).toHaveBeenCalledTimes(1);
    pass(500);
    const signedIn = jest.fn();
    rerender({ callback: signedIn, delay: 1000, runAtOnce: true });
    expect(signedIn).toHaveBeenCalledTimes(1);
    pass(500);
    expect(signedIn).toHaveBeenCalledTimes(2);
    expect(callback).toHaveBeenCalledTimes(1);
  });
});

it('useTimerWithReload counts down to 0, and adds the initial seconds again when reloaded', () => {
  const { result } = renderHook(() => useTimerWithReload(60));
  pass(50_000);
  expect(result.current.timer).toBe(10);
  act(() => result.current.handleReloadTimer());
  expect(result.current.timer).toBe(70);
  pass(75_000);
  expect(result.current.timer).toBe(0);
  act(() => result.current.handleReloadTimer());
  pass(1000);
  expect(result.current.timer).toBe(59);
});

describe('useEventTimeTimer', () => {
  type Clocks = Parameters<typeof useEventTimeTimer>[0];
  const start = (initialProps: Clocks) => {
    const { result, rerender } = renderHook(useEventTimeTimer, { initialProps });
    return { update: rerender, shown: () => result.current.timerTime };
  };

  it('counts up from the current time, and stops while play is interrupted', () => {
    const { update, shown } = start({ currentTime: { value: '45:58' }, remainingTime: { value: '44:02' } });
    expect(shown()).toBe('45:59');
    pass(1000);
    expect(shown()).toBe('46:00');

    update({ currentTime: { value: '45:58' } });
    expect(shown()).toBe('45:58');
    pass(5000);
    expect(shown()).toBe('45:58');

    update({ currentTime: { value: '99:59' } });
    expect(shown()).toBe('99:59');
    pass(1000);
    expect(shown()).toBe('100:00');
  });

  it('shows a new value without delaying the next tick', () => {
    const { update, shown } = start({ currentTime: { value: '10:00' } });
    pass(600);
    update({ currentTime: { value: '10:05' } });
    pass(400);
    expect(shown()).toBe('10:06');
  });

  it('counts the remaining time down and stops at zero', () => {
    const { shown } = start({ remainingTime: { value: '10:00' } });
    expect(shown()).toBe('09:59');
    pass(598_000);
    expect(shown()).toBe('00:01');
    pass(5000);
    expect(shown()).toBe('00:00');
    expect(jest.getTimerCount()).toBe(0);
  });
});

it('calls back when the minute in which the period filter was selected has passed', () => {
  jest.setSystemTime(new Date(2026, 0, 1, 10, 0, 55));
  const callback = jest.fn();
  const filterPeriod = { applicationTime: new Date().toISOString() };
  const { rerender } = renderHook(useLineFilterPeriodTimesComparison, {
    initialProps: { filterPeriod, callback, selectedPeriodValue: '2' },
  });
  pass(4000);
  expect(callback).not.toHaveBeenCalled();
  pass(2000);
  expect(callback).toHaveBeenCalledTimes(1);
  rerender({ filterPeriod: { applicationTime: '' }, callback, selectedPeriodValue: '2' });
  pass(10_000);
  expect(callback).toHaveBeenCalledTimes(1);
});
