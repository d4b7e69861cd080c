import { createMMKV, type MMKV } from 'react-native-mmkv';
import type { ChangeElsewhere } from './types';

const ID = 'app';
/** The prefix that the storage library adds to each key in `localStorage`. */
const PREFIX = `${ID}\\`;

let store: MMKV | undefined;

/** Not encrypted in browsers, because a script that can read the data could read the key too. */
export const getEncryptedStore = (): MMKV => {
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
