import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { configureAppStore } from '@/core/store';
import { broadcastProviderActions } from './slice';
import { useFetchBroadcastAvailability } from './useFetchBroadcastAvailability';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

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
