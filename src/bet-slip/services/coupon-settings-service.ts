import type { Action } from '@reduxjs/toolkit';
import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { followUserSettings } from '@/core/storage/user-settings';
import { store } from '@/core/store';
import { jsonParse } from '@/core/utils/json';
import { enumIncludes } from '@/core/utils/values';
import { BetSaveAny } from '@/core/wire';
import { basketProviderActions } from '../state/slice';

const STORED_WARNING = 'isWarnClearing';
const STORED_REMEMBERING = 'isRememberAmount';
const STORED_AMOUNT = 'lastAmount';
const STORED_ODDS = 'coefficientStatusOnChanged';

const readOddsPolicy = ({ userStorage }: MMKVStorageService) => {
  const policy = jsonParse(userStorage?.getString(STORED_ODDS) ?? '');
  return enumIncludes(BetSaveAny, policy) ? policy : BetSaveAny.Always;
};

/**
 * Saves the user's settings for the bet slip on the device. The app reads them from this class, except whether to
 * accept changed odds: that setting is in the Redux store.
 */
export class CouponSettingsService {
  /** Whether to ask for confirmation before the whole bet slip is cleared. */
  isWarnClearing = true;
  /** True if the app fills in the stake of the last single bet when the user starts another one. */
  isRememberAmount = false;
  /** The stake of the last single bet, for example in euros, not in cents. Undefined or 0 if there is none. */
  lastAmount?: number = undefined;

  readonly #storageService: MMKVStorageService;
  readonly #dispatch: (action: Action) => void;

  constructor(storageService: MMKVStorageService, dispatch: (action: Action) => void = store.dispatch) {
    this.#storageService = storageService;
    this.#dispatch = dispatch;
    makeAutoObservable(this, {}, { autoBind: true });
    followUserSettings([STORED_WARNING, STORED_REMEMBERING, STORED_AMOUNT, STORED_ODDS], this.init);
  }

  /** Reads the user's bet slip settings from the device. */
  init() {
    const { userStorage } = this.#storageService;
    this.isWarnClearing = userStorage?.getBool(STORED_WARNING) ?? true;
    this.isRememberAmount = userStorage?.getBool(STORED_REMEMBERING) ?? false;
    this.lastAmount = Number(userStorage?.getString(STORED_AMOUNT)) || undefined;
    this.#dispatch(
      basketProviderActions.setCoefficientStatusOnChanged({ status: readOddsPolicy(this.#storageService) }),
    );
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

  saveOddsPolicy(policy: BetSaveAny) {
    if (policy === readOddsPolicy(this.#storageService)) return;
    this.#storageService.userStorage?.setString(STORED_ODDS, JSON.stringify(policy));
  }
}

export const ICouponSettingsServiceTid = createToken<CouponSettingsService>('ICouponSettingsService');
