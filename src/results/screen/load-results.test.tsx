import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { configureAppStore } from '@/core/store';
import { type AppReturn, reportReturn } from '@/platform/app-return';
import { ESportsCounterType } from '@/sports-data/counters/counter-types';
import { initialState as counters } from '../counters/slice';
import { initialState as dayInPages, actions as selection } from '../day-in-pages/slice';
import { hasDayBegun } from '../server/day-range';
import { resultsProviderActions as actions, reducer } from '../whole-day/slice';
import { useLoadInitEventResultsData } from './useLoadInitEventResultsData';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});

beforeEach(() => {
  jest.useFakeTimers();
  // `hasDayBegun` remembers the day of its last call. Call it here, so that it doesn't remember a day from the previous
  // test.
  hasDayBegun();
});
afterEach(() => jest.useRealTimers());

const DAY_MS = 24 * 60 * 60 * 1000;
const { fetchResultCounters, fetchResultsBySports, resetDatePickerRangeValues } = actions;

const renderInStore = (store: ReturnType<typeof configureAppStore>) =>
  renderHook(useLoadInitEventResultsData, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });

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
  renderInStore(store);
  requests.length = 0;
  jest.setSystemTime(Date.now() + DAY_MS);
  act(() => reportReturn({ cause, since: Date.now() - 60_000 }));
  expect(requests).toEqual([...first, fetchResultCounters.type, fetchResultsBySports.type]);
});

it.each([
  ['keeps a selected sport whose id was stored as text', ['100'], []],
  ['selects all sports again when the sports with results have changed', [100, 102], [[100, 101]]],
])('%s', (_name, sportIds, selected) => {
  const sports = { 100: { id: 100, count: 1 }, 101: { id: 101, count: 1 } };
  const filters = { sportIds };
  const store = configureAppStore();
  const changes: unknown[] = [];
  store.injectReducer('commonDataProvider', () => ({ shownEntries: { sports } }) as never);
  store.injectReducer('resultCountersProvider', () => ({
    ...counters,
    eventResultCounters: { [ESportsCounterType.RESULTS]: { data: { bySport: sports } } as never },
  }));
  store.injectReducer(
    'resultsProviderV2',
    (state = { ...dayInPages, list: { filters } } as never, action) => {
      if (selection.setFilters.match(action)) changes.push(action.payload.filters.sportIds);
      return state;
    },
  );
  renderInStore(store);
  expect(changes).toEqual(selected);
});
