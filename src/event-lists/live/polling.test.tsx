import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { configureAppStore } from '@/core/store';
import { broadcastProviderActions } from '@/sports-data/broadcasts/slice';
import { useFetchBroadcastAvailability } from '@/sports-data/broadcasts/useFetchBroadcastAvailability';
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

it('loads broadcasts when events are added and once a minute, but not when odds change', () => {
  const store = configureAppStore();
  const requested: number[] = [];
  store.injectReducer('broadcastProvider', (state: unknown = {}, action) => {
    if (broadcastProviderActions.fetchBroadcastsAvailability.match(action))
      requested.push(action.payload.reqData.eventIds.length);
    return state;
  });
  const list = (length: number) => Array.from({ length }, (_, id) => ({ id: id + 1 }));
  const { rerender } = renderHook(useFetchBroadcastAvailability, {
    initialProps: list(0),
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  expect(requested).toEqual([]);
  rerender(list(250));
  rerender(list(250));
  expect(requested).toEqual([100, 100, 50]);
  rerender(list(1));
  act(() => jest.advanceTimersByTime(60_000));
  expect(requested.slice(3)).toEqual([1, 1]);
});
