import * as ReactNative from 'react-native';
import { getEncryptedStore } from '../encrypted-store';

/** React Native exports `Networking`, but its types don't include it. */
const { Networking } = ReactNative as typeof ReactNative & {
  Networking: { clearCookies(done: (hadSome: boolean) => void): void };
};

// The app stores its own cookies under this prefix in its encrypted store. Real cookies would be deleted whenever the
// app opens a web page in private mode.
const PREFIX = 'cookie.';

export const getCookie = (name: string) => getEncryptedStore().getString(PREFIX + name);

/** Ignores the number of days: the value is stored until `clearCookies` is called. */
export const setCookie = (name: string, text: string, _days: number) =>
  getEncryptedStore().set(PREFIX + name, text);

/**
 * Deletes the cookies that the app itself has stored. Also deletes those that servers have set, but doesn't wait until
 * they are gone.
 */
export const clearCookies = () => {
  const store = getEncryptedStore();
  for (const key of store.getAllKeys()) if (key.startsWith(PREFIX)) store.remove(key);
  Networking.clearCookies(() => {});
};
