import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createUnknownError } from '@/api/errors';
import { configureAppStore } from '@/core/store';
import { searchProviderActions as actions, reducer, sliceKey } from '@/sports-data/search/slice';
import { useSearchOutcome } from './SearchResult';

it('keeps the result of a search while the same search is repeated, but not for another text', () => {
  const store = configureAppStore();
  store.injectReducer(sliceKey, reducer);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useSearchOutcome, { wrapper });
  const hasFailedAfter = (...sent: Parameters<typeof store.dispatch>[0][]) => {
    act(() => {
      for (const action of sent) store.dispatch(action);
    });
    return result.current?.hasFailed;
  };
  const search = (valueSearch: string) => [actions.setSearch({ valueSearch }), actions.fetchSearch()];

  expect(hasFailedAfter(...search('abc'))).toBeUndefined();
  expect(hasFailedAfter(actions.fetchSearchError(createUnknownError('down')))).toBe(true);
  expect(hasFailedAfter(...search('abc'))).toBe(true);
  expect(hasFailedAfter(actions.fetchSearchSuccess({}))).toBe(false);
  expect(hasFailedAfter(actions.setSearchTab({ tab: 'events' }), actions.fetchSearch())).toBe(false);
  expect(hasFailedAfter(actions.fetchSearchError(createUnknownError('down')))).toBe(false);
  expect(hasFailedAfter(...search('abcd'))).toBeUndefined();
  expect(hasFailedAfter(actions.fetchSearchError(createUnknownError('down')))).toBe(true);
});
