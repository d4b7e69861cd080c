import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ApiManager } from '@/api';
import { configureAppStore } from '@/core/store';
import { languagesProviderActions as actions, selectCurrentLangCode, useLanguagesProvider } from '.';

const getLanguages = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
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

it('asks requests for no language until one is reported', async () => {
  const store = register();
  expect(selectCurrentLangCode(store.getState())).toBe('');
  act(() => void store.dispatch(actions.setCurrentLanguageCode({ langCode: undefined })));
  expect(selectCurrentLangCode(store.getState())).toBe('');
  act(() => void store.dispatch(actions.setCurrentLanguageCode({ langCode: 'kz' })));
  expect(selectCurrentLangCode(store.getState())).toBe('kz');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getLanguages).not.toHaveBeenCalled();
});

it('asks for the languages two seconds after each failure, until they come', async () => {
  const store = register();
  getLanguages.mockRejectedValueOnce(new Error('no answer'));
  getLanguages.mockResolvedValueOnce({ data: { items: [{ code: 'EN' }] } });
  act(() => void store.dispatch(actions.fetchLanguages({})));
  await act(() => jest.advanceTimersByTimeAsync(1999));
  expect(getLanguages).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getLanguages).toHaveBeenCalledTimes(2);
  expect(store.getState().languagesProvider.languages).toEqual({ en: { code: 'en' } });
});
