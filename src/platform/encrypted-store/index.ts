import { getRandomBytes } from 'expo-crypto';
import { getItem, setItem } from 'expo-secure-store';
import { Platform } from 'react-native';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';
import type { ChangeElsewhere } from './types';

const ID = 'app';
const KEY_NAME = 'storeKey';

const readKey = (tries = 5): string | null => {
  try {
    return getItem(KEY_NAME);
  } catch (error) {
    // An iPhone refuses while it is locked, and has the key afterwards.
    if (Platform.OS === 'ios') throw error;
    // Android refuses for good, or for a moment in which its key store is busy. Without the key all is lost.
    return tries > 1 ? readKey(tries - 1) : null;
  }
};

/** The key is made on the device, and only its key store keeps it. Sixteen characters are what the cipher takes. */
const makeKey = () => {
  const key = Array.from(getRandomBytes(8), (byte) => byte.toString(16).padStart(2, '0')).join('');
  try {
    setItem(KEY_NAME, key);
  } catch {
    // The key store of some phones refuses for good. The next start begins anew, but this one isn't over at its logo.
  }
  return key;
};

const open = () => {
  const key = readKey();
  if (key) {
    try {
      return createMMKV({ id: ID, encryptionKey: key });
    } catch {}
  }
  // A store from a backup comes without its key: nobody can read it any more.
  deleteMMKV(ID);
  return createMMKV({ id: ID, encryptionKey: makeKey() });
};

let store: MMKV | undefined;

/** The app's one store of small values, open from the first call on. */
export const getEncryptedStore = (): MMKV => {
  store ??= open();
  return store;
};

/** Only a browser opens the app more than once, all of them with the same store. */
export const watchOtherTabs = (_onChange: (change: ChangeElsewhere) => void) => () => {};
