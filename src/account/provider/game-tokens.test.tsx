import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ApiManager } from '@/api';
import { configProviderReducer } from '@/core/config';
import { storageProviderReducer } from '@/core/storage/slice';
import { configureAppStore } from '@/core/store';
import { reducer as languages } from '@/localization/languages/slice';
import { useAccountProvider } from '.';
import { accountProviderActions as actions } from './slice';

it('requests game tokens after the first odds, except those that open games have already requested', async () => {
  const createToken = jest.fn(() => new Promise(() => {}));
  const api = new Proxy({}, { get: () => createToken });
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);
  const store = configureAppStore();
  store.injectReducer('configProvider', configProviderReducer);
  store.injectReducer('storageProvider', storageProviderReducer);
  store.injectReducer('languagesProvider', languages);
  const requested: string[] = [];
  store.injectReducer('log', (_, { type }) => {
    if (/Token$/.test(type)) requested.push(type.replace('accountProvider/get', ''));
    return null;
  });
  const { rerender } = renderHook(
    (areOddsAwaited: boolean) => useAccountProvider({ getEventSource: jest.fn(), areOddsAwaited }),
    {
      initialProps: true,
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  );
  const defaultAccount = { id: 'a', currencyId: 3, balance: 0, bonus: 0 };
  act(() => void store.dispatch(actions.getDefaultAccountSuccess({ defaultAccount })));
  act(() => void store.dispatch(actions.getLiveGamesToken({ accountId: 'a' })));
  act(() => void store.dispatch(actions.getSportGamesToken({ accountId: 'a' })));
  // The game is now open without a token. Another request would restart it.
  act(() => void store.dispatch(actions.getSportGamesTokenError({ title: 'refused' })));
  expect(requested).toEqual(['LiveGamesToken', 'SportGamesToken']);
  rerender(false);
  expect(new Set(requested).size).toBe(9);
  expect(requested).toHaveLength(9);

  // The app receives a token for account "a". When the user's account changes to "b", the app must request new tokens
  // for all games.
  act(() => void store.dispatch(actions.getLiveGamesTokenSuccess({ token: { token: 'of a' } })));
  act(() => void store.dispatch(actions.getDefaultAccountSuccess({ defaultAccount: { id: 'b' } })));
  expect(requested).toHaveLength(18);
});
