import { eventMonitoring } from '@/core/monitoring';
import { configureAppStore } from '@/core/store';
import * as encryptedStore from '@/platform/encrypted-store';
import { MMKVStorageService } from './mmkv-storage-service';
import { selectAccessToken, selectStorage, storageProviderActions, storageProviderReducer } from './slice';
import { nativeStorageProviderSaga } from './workflow';

jest.spyOn(eventMonitoring, 'reportLogError').mockImplementation();

const { setStorage, setInitialValues, setItem, removeItem } = storageProviderActions;

/** Starts the app again. The device keeps the values of earlier starts. */
const start = () => {
  const store = configureAppStore();
  store.injectReducer('storageProvider', storageProviderReducer);
  store.injectSaga('nativeStorageProvider', nativeStorageProviderSaga);
  store.dispatch(setStorage());
  return store;
};

it('keeps tokens after a restart, where services can read them, too', () => {
  const first = start();
  expect(selectAccessToken(first.getState())).toBeUndefined();
  first.dispatch(setItem({ key: 'accessToken', value: 'abc' }));
  first.dispatch(setItem({ key: 'refreshToken', value: 'def' }));
  expect(selectAccessToken(first.getState())).toBe('abc');

  const second = start();
  expect(selectStorage(second.getState())).toEqual({ accessToken: '"abc"', refreshToken: '"def"' });
  second.dispatch(removeItem({ key: 'accessToken' }));
  expect(selectAccessToken(second.getState())).toBeUndefined();

  expect(selectAccessToken(start().getState())).toBeUndefined();
  const service = new MMKVStorageService();
  service.init();
  expect(service.storage?.getString('refreshToken')).toBe('"def"');
});

it('continues to work after the device has refused to store a value', () => {
  const store = start();
  const service = new MMKVStorageService();
  service.init();
  const refuse = () => {
    throw new Error('Full');
  };
  jest
    .spyOn(encryptedStore.getEncryptedStore(), 'set')
    .mockImplementationOnce(refuse)
    .mockImplementationOnce(refuse);
  service.storage?.setInt('counter_Bet', 1);
  store.dispatch(setItem({ key: 'accessToken', value: 'old' }));
  store.dispatch(setItem({ key: 'accessToken', value: 'new' }));
  expect(selectAccessToken(start().getState())).toBe('new');
});

it('deletes tokens at log-out after a locked device has refused access at the start', () => {
  start().dispatch(setItem({ key: 'refreshToken', value: 'abc' }));
  jest.spyOn(encryptedStore, 'getEncryptedStore').mockImplementationOnce(() => {
    throw new Error('Locked');
  });
  const store = start();
  expect(selectStorage(store.getState()).refreshToken).toBeUndefined();
  store.dispatch(setStorage());
  expect(selectStorage(store.getState()).refreshToken).toBe('"abc"');
  store.dispatch(removeItem({ key: 'refreshToken' }));
  expect(selectStorage(start().getState()).refreshToken).toBeUndefined();
});

it.each(['abc', '"ab', '', '""', 'null', '{"token":"abc"}'])(
  'ignores the invalid stored token %j',
  (accessToken) => {
    const store = start();
    store.dispatch(setInitialValues({ storage: { accessToken } }));
    expect(selectAccessToken(store.getState())).toBeUndefined();
  },
);
