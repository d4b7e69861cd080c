import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { configureAppStore } from '@/core/store';
import { resultsProviderActions as actions, reducer } from '../whole-day/slice';
import { useLoadInitEventResultsData } from './useLoadInitEventResultsData';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('loads the day again when the user returns to the app', () => {
  const store = configureAppStore();
  const requests: string[] = [];
  store.injectReducer('resultsProvider', (state, action) => {
    requests.push(action.type);
    return reducer(state, action);
  });
  store.dispatch(actions.fetchResultCountersSuccess({ items: [{ id: 100, count: 1 }] }));
  renderHook(useLoadInitEventResultsData, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  requests.length = 0;
  jest.setSystemTime(Date.now() + 60_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(requests).toEqual([actions.fetchResultCounters.type, actions.fetchResultsBySports.type]);
});
