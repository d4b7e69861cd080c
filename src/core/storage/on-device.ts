import { jsonParse } from '@/core/utils/json';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { write } from './write';

/** Values that outlive the app, read where they are kept: in a browser another tab may have changed them. */
export const onDevice = <Value extends object>(key: string) => ({
  read: () => {
    const value = jsonParse(getEncryptedStore().getString(key) ?? '');
    return value && typeof value === 'object' ? (value as Partial<Value>) : undefined;
  },
  keep: (value: Value) => write((store) => store.set(key, JSON.stringify(value))),
  forget: () => write((store) => store.remove(key)),
});
