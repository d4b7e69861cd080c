import { jsonParse } from '@/core/utils/json';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { write } from './write';

/**
 * Stores an object on the device permanently. `read` doesn't cache the object, because another browser tab may have
 * changed it.
 */
export const onDevice = <Value extends object>(key: string) => ({
  read: () => {
    const value = jsonParse(getEncryptedStore().getString(key) ?? '');
    return value && typeof value === 'object' ? (value as Partial<Value>) : undefined;
  },
  keep: (value: Value) => write((store) => store.set(key, JSON.stringify(value))),
  forget: () => write((store) => store.remove(key)),
});
