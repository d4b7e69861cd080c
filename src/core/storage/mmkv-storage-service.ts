import { makeAutoObservable, observableRef } from 'mobx';
import { createToken } from '@/core/ioc';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { openUserStorage } from './user-storage';
import { write } from './write';

const open = () => {
  const store = getEncryptedStore();
  return {
    getString: (key: string) => store.getString(key),
    setString: (key: string, value: string) => write((storage) => storage.set(key, value)),
    getBool: (key: string) => store.getBoolean(key),
    setBool: (key: string, value: boolean) => write((storage) => storage.set(key, value)),
    getInt: (key: string) => store.getNumber(key),
    setInt: (key: string, value: number) => write((storage) => storage.set(key, value)),
    remove: (key: string) => write((storage) => storage.remove(key)),
  };
};

/** Stores small settings on the device permanently. */
export class MMKVStorageService {
  /**
   * Stores values that are the same for all users of the device. Undefined until `init` is called. For a user's settings,
   * use `userStorage`.
   */
  storage?: ReturnType<typeof open> = undefined;
  /** Stores settings that the next user of the device must not see. */
  userStorage?: ReturnType<typeof openUserStorage> = undefined;

  constructor() {
    makeAutoObservable(this, { storage: observableRef, userStorage: observableRef }, { autoBind: true });
  }

  init() {
    this.storage ??= open();
    this.userStorage ??= openUserStorage(this.storage);
  }
}

export const IMMKVStorageServiceTid = createToken<MMKVStorageService>('IMMKVStorageService');
