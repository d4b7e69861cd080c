import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';

const STORED_WARNING = 'isWarnClearing';
const STORED_REMEMBERING = 'isRememberAmount';
const STORED_AMOUNT = 'lastAmount';

/** How the slip treats its user. */
export class CouponSettingsService {
  /** Ask before the whole slip is cleared. */
  isWarnClearing = true;
  /** Begin the fast panel with the last single stake. */
  isRememberAmount = false;
  /** In units of the currency. Unset or 0, there is nothing to begin with. */
  lastAmount?: number = undefined;

  readonly #storageService: MMKVStorageService;

  constructor(storageService: MMKVStorageService) {
    this.#storageService = storageService;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Reads what the user chose in earlier runs. */
  init() {
    const { userStorage } = this.#storageService;
    this.isWarnClearing = userStorage?.getBool(STORED_WARNING) ?? true;
    this.isRememberAmount = userStorage?.getBool(STORED_REMEMBERING) ?? false;
    this.lastAmount = Number(userStorage?.getString(STORED_AMOUNT)) || undefined;
  }

  toggleWarnClearing() {
    this.isWarnClearing = !this.isWarnClearing;
    this.#storageService.userStorage?.setBool(STORED_WARNING, this.isWarnClearing);
  }

  toggleRememberAmount() {
    this.isRememberAmount = !this.isRememberAmount;
    this.#storageService.userStorage?.setBool(STORED_REMEMBERING, this.isRememberAmount);
  }

  setLastAmount(amount: number) {
    this.lastAmount = amount;
    this.#storageService.userStorage?.setString(STORED_AMOUNT, String(amount));
  }
}

export const ICouponSettingsServiceTid = createToken<CouponSettingsService>('ICouponSettingsService');
