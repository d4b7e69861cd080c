import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { configureAppStore } from '@/core/store';
import { type AppReturn, reportReturn } from '@/platform/app-return';
import { hasDayBegun } from '../server/day-range';
import { resultsProviderActions as actions, reducer } from '../whole-day/slice';
import { useLoadInitEventResultsData } from './useLoadInitEventResultsData';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});

beforeEach(() => {
  jest.useFakeTimers();
  // The previous test has changed the day.
  hasDayBegun();
});
afterEach(() => jest.useRealTimers());

const DAY_MS = 24 * 60 * 60 * 1000;
const { fetchResultCounters, fetchResultsBySports, resetDatePickerRangeValues } = actions;

it.each<[string, AppReturn['cause'], string[]]>([
  ['returns to the app on the next day, and shows today', 'background', [resetDatePickerRangeValues.type]],
  ['is online again after midnight, but keeps the day', 'offline', []],
])('loads the results again when the user %s', (_name, cause, first) => {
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
  jest.setSystemTime(Date.now() + DAY_MS);
  act(() => reportReturn({ cause, since: Date.now() - 60_000 }));
  expect(requests).toEqual([...first, fetchResultCounters.type, fetchResultsBySports.type]);
});
