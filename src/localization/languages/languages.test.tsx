import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ApiManager } from '@/api';
import { noResponse } from '@/api/testing/failed-requests';
import { configureAppStore } from '@/core/store';
import { retryNow } from '@/core/store/app-return';
import { languagesProviderActions as actions, selectCurrentLangCode, useLanguagesProvider } from '.';

const getLanguages = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  // The app repeats a failed request after a partly random delay. Make this delay predictable.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  jest.spyOn(ApiManager, 'getApi').mockReturnValue({ getLanguages } as never);
});
afterEach(() => jest.useRealTimers());

const register = () => {
  const store = configureAppStore();
  renderHook(useLanguagesProvider, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return store;
};

it('uses no language for requests until the app has chosen one', async () => {
  const store = register();
  expect(selectCurrentLangCode(store.getState())).toBe('');
  act(() => void store.dispatch(actions.setCurrentLanguageCode({ langCode: undefined })));
  expect(selectCurrentLangCode(store.getState())).toBe('');
  act(() => void store.dispatch(actions.setCurrentLanguageCode({ langCode: 'kz' })));
  expect(selectCurrentLangCode(store.getState())).toBe('kz');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getLanguages).not.toHaveBeenCalled();
});

it('retries until the languages have loaded, and immediately when the connection returns', async () => {
  const store = register();
  getLanguages.mockRejectedValueOnce(noResponse()).mockRejectedValueOnce(noResponse());
  getLanguages.mockResolvedValueOnce({ data: { items: [{ code: 'EN' }] } });
  act(() => void store.dispatch(actions.fetchLanguages({})));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(getLanguages).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(2100));
  expect(getLanguages).toHaveBeenCalledTimes(2);
  act(() => void store.dispatch(retryNow()));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getLanguages).toHaveBeenCalledTimes(3);
  expect(store.getState().languagesProvider.languages).toEqual({ en: { code: 'en' } });
});
