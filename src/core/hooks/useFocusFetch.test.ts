import { renderHook } from '@testing-library/react-native';
import { useFocusFetch } from './useFocusFetch';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('polls immediately, at each interval, after the device has slept, and when the request changes', () => {
  const calls: string[] = [];
  const fetchers = { a: () => calls.push('a'), b: () => calls.push('b') };
  const { rerender, unmount } = renderHook<void, { name: 'a' | 'b' }>(
    ({ name }) => useFocusFetch(fetchers[name], 2000),
    { initialProps: { name: 'a' } },
  );
  jest.advanceTimersByTime(3000);
  rerender({ name: 'a' });
  rerender({ name: 'b' });
  jest.advanceTimersByTime(1999);
  expect(calls.join('')).toBe('aab');
  jest.advanceTimersByTime(1);
  jest.setSystemTime(Date.now() + 6000);
  jest.advanceTimersByTime(1000);
  expect(calls.join('')).toBe('aabbb');
  unmount();
  jest.advanceTimersByTime(5000);
  expect(calls.join('')).toBe('aabbb');
});
