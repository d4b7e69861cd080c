import * as ReactNative from 'react-native';
import { getEncryptedStore } from '../encrypted-store';

/** React Native exports it without telling its type. */
const { Networking } = ReactNative as typeof ReactNative & {
  Networking: { clearCookies(done: (hadSome: boolean) => void): void };
};

// Those of requests and web pages are wiped each time that a private page opens. The app's own lie elsewhere.
const PREFIX = 'cookie.';

export const getCookie = (name: string) => getEncryptedStore().getString(PREFIX + name);

/** The device keeps it until it is cleared. */
export const setCookie = (name: string, text: string, _days: number) =>
  getEncryptedStore().set(PREFIX + name, text);

/** The app's own are gone at once, those of the servers a moment later. */
export const clearCookies = () => {
  const store = getEncryptedStore();
  for (const key of store.getAllKeys()) if (key.startsWith(PREFIX)) store.remove(key);
  Networking.clearCookies(() => {});
};
