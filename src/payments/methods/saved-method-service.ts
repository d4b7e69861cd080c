import { makeAutoObservable } from 'mobx';
import { createToken, useInject } from '@/core/ioc';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { followUserSettings } from '@/core/storage/user-settings';
import { EBalanceFlowTypes } from '../balance-flow-types';

const STORED_METHOD = 'savedDepositMethod';

/** Stores the payment method that the user wants to see first when making a deposit. */
export class SavedMethodService {
  /** The id of the saved payment method. The server may have stopped offering this method. */
  savedId?: number = undefined;

  readonly #storageService: MMKVStorageService;

  constructor(storageService: MMKVStorageService) {
    this.#storageService = storageService;
    makeAutoObservable(this, {}, { autoBind: true });
    followUserSettings([STORED_METHOD], this.init);
  }

  /** Reads the method that the user has saved on this device. */
  init() {
    this.savedId = Number(this.#storageService.userStorage?.getString(STORED_METHOD)) || undefined;
  }

  /** Saves the payment method instead of the previous one. If it is already saved, forgets it. */
  toggle(id: number) {
    this.savedId = id === this.savedId ? undefined : id;
    this.#storageService.userStorage?.setString(STORED_METHOD, String(this.savedId ?? ''));
  }
}

export const ISavedMethodServiceTid = createToken<SavedMethodService>('ISavedMethodService');

/**
 * Returns the id of the saved payment method if the user is making a deposit. A withdrawal method can have the same id,
 * but wasn't saved.
 */
export const useSavedMethodId = (transactionType?: EBalanceFlowTypes) => {
  const { savedId } = useInject(ISavedMethodServiceTid);
  return transactionType === EBalanceFlowTypes.Deposit ? savedId : undefined;
};
