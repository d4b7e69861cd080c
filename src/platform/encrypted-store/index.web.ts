import { createMMKV, type MMKV } from 'react-native-mmkv';
import type { ChangeElsewhere } from './types';

const ID = 'app';
/** How the store names its keys in the browser's. */
const PREFIX = `${ID}\\`;

let store: MMKV | undefined;

/** A browser has no key store: what a page could decrypt, any script of the page could too. */
export const getEncryptedStore = (): MMKV => {
  store ??= createMMKV({ id: ID });
  return store;
};

/** Calls for each change that another tab of the app makes. Ends with the call of what it gives. */
export const watchOtherTabs = (onChange: (change: ChangeElsewhere) => void) => {
  const tell = ({ storageArea, key, newValue }: StorageEvent) => {
    if (storageArea !== localStorage) return;
    if (key === null) onChange({ isRemoved: true });
    else if (key.startsWith(PREFIX)) {
      onChange({ key: key.slice(PREFIX.length), isRemoved: newValue === null });
    }
  };
  addEventListener('storage', tell);
  return () => removeEventListener('storage', tell);
};
