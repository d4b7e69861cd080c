jest.mock('react-native-mmkv', () => jest.requireActual('react-native-mmkv/lib/createMMKV/createMMKV.web'));

const refuse = () => {
  throw new Error('Access denied');
};

it.each([
  ['is null', () => null],
  ['refuses access', refuse],
])('stores, lists and removes values if the `localStorage` of the browser %s', (_case, get) => {
  Object.defineProperty(globalThis, 'localStorage', { configurable: true, get });
  Object.assign(globalThis, { document: { createElement: () => {} } });
  jest.isolateModules(() => {
    const store = require('./index.web').getEncryptedStore();
    store.set('order 1', 'sent');
    store.set('locale', 'en');
    store.remove('locale');
    expect([store.getString('order 1'), store.getString('locale')]).toEqual(['sent', undefined]);
    expect(store.getAllKeys()).toEqual(['order 1']);
  });
});
