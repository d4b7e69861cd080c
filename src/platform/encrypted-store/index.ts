import { getRandomBytes } from 'expo-crypto';
import { getItem, setItem } from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';

const KEY_NAME = 'storeKey';

/** The key is made on the device, and only its key store keeps it. Sixteen characters are what the cipher takes. */
const readKey = () => {
  const kept = getItem(KEY_NAME);
  if (kept) return kept;
  const key = Array.from(getRandomBytes(8), (byte) => byte.toString(16).padStart(2, '0')).join('');
  setItem(KEY_NAME, key);
  return key;
};

let store: MMKV | undefined;

/** The app's one store of small values, open from the first call on. */
export const getEncryptedStore = (): MMKV => {
  store ??= createMMKV({ id: 'app', encryptionKey: readKey() });
  return store;
};
