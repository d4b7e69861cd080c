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
    // A locked iPhone refuses access to the key of the stored data. The key isn't lost, so the app can try again later.
    if (Platform.OS === 'ios') throw error;
    // On Android, the key store may be busy for a moment or fail permanently. Try several times before giving up,
    // because the stored data can't be read without the key.
    return tries > 1 ? readKey(tries - 1) : null;
  }
};

/** Creates a random key, which is stored only in the device's key store. The cipher needs 16 characters. */
const makeKey = () => {
  const key = Array.from(getRandomBytes(8), (byte) => byte.toString(16).padStart(2, '0')).join('');
  try {
    setItem(KEY_NAME, key);
  } catch {
    // The key store of some phones always fails. The app still starts, but finds no stored data next time.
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
  // Delete the stored data if its key is missing, for example after a backup was restored. Nobody can read the data any
  // more.
  deleteMMKV(ID);
  return createMMKV({ id: ID, encryptionKey: makeKey() });
};

let store: MMKV | undefined;

/** Returns the encrypted storage for the app's settings and other small values. The first call opens the storage. */
export const getEncryptedStore = (): MMKV => {
  store ??= open();
  return store;
};

/** Does nothing on phones, because only browsers can open the app several times. */
export const watchOtherTabs = (_onChange: (change: ChangeElsewhere) => void) => () => {};
