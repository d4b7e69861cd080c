import { createMMKV, type MMKV } from 'react-native-mmkv';

let store: MMKV | undefined;

/** A browser has no key store: what a page could decrypt, any script of the page could too. */
export const getEncryptedStore = (): MMKV => {
  store ??= createMMKV({ id: 'app' });
  return store;
};
