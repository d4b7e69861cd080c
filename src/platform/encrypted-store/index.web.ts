import { createMMKV, type MMKV } from 'react-native-mmkv';
import type { ChangeElsewhere } from './types';

const ID = 'app';
/** The prefix that the storage library adds to each key in `localStorage`. */
const PREFIX = `${ID}\\`;

let store: MMKV | undefined;

const hasStorage = () => {
  try {
    return !!localStorage;
  } catch {
    return false;
  }
};

/**
 * Replaces `localStorage` by an object that keeps the data until the page closes. `localStorage` is null in some Android
 * apps that open web pages, and the storage library can't use null. If the user blocks cookies, browsers refuse access to
 * `localStorage`. The library then keeps the data in memory by itself, but can't list its keys, and the app needs this
 * list to recognise a bet that was already sent.
 */
const storeInMemory = () => {
  const data: Record<string, string> = Object.create({
    getItem: (key: string) => data[key] ?? null,
    setItem: (key: string, value: string) => {
      data[key] = value;
    },
    removeItem: (key: string) => delete data[key],
  });
  Object.defineProperty(globalThis, 'localStorage', { value: data });
};

/** Not encrypted in browsers, because a script that can read the data could read the key too. */
export const getEncryptedStore = (): MMKV => {
  if (!store && !hasStorage()) storeInMemory();
  store ??= createMMKV({ id: ID });
  return store;
};

/** Calls the listener when another tab of the app changes the store. Returns a function that removes the listener. */
export const watchOtherTabs = (onChange: (change: ChangeElsewhere) => void) => {
  const handleStorage = ({ storageArea, key, newValue }: StorageEvent) => {
    if (storageArea !== localStorage) return;
    if (key === null) onChange({ isRemoved: true });
    else if (key.startsWith(PREFIX)) {
      onChange({ key: key.slice(PREFIX.length), isRemoved: newValue === null });
    }
  };
  addEventListener('storage', handleStorage);
  return () => removeEventListener('storage', handleStorage);
};
