import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { jsonParse } from '@/core/utils/json';
import { enumIncludes } from '@/core/utils/values';
import { BetSaveAny } from '@/core/wire';
import { followOtherTabs } from './follow-other-tabs';

const STORED_WARNING = 'isWarnClearing';
const STORED_REMEMBERING = 'isRememberAmount';
const STORED_AMOUNT = 'lastAmount';
const STORED_ODDS = 'coefficientStatusOnChanged';

/** Kept as JSON. */
const readOddsPolicy = (text = '') => {
  const policy = jsonParse(text);
  return enumIncludes(BetSaveAny, policy) ? policy : BetSaveAny.Always;
};

/** How the slip treats its user. */
export class CouponSettingsService {
  /** Ask before the whole slip is cleared. */
  isWarnClearing = true;
  /** Begin the fast panel with the last single stake. */
  isRememberAmount = false;
  /** In units of the currency. Unset or 0, there is nothing to begin with. */
  lastAmount?: number = undefined;

  /** What happens to a bet whose odds change meanwhile. The slice has it too, for what is sent. */
  oddsPolicy: BetSaveAny = BetSaveAny.Always;

  readonly #storageService: MMKVStorageService;

  constructor(storageService: MMKVStorageService) {
    this.#storageService = storageService;
    makeAutoObservable(this, {}, { autoBind: true });
    followOtherTabs([STORED_WARNING, STORED_REMEMBERING, STORED_AMOUNT, STORED_ODDS], this.init);
  }

  /** Reads what the user chose in earlier runs. */
  init() {
    const { userStorage } = this.#storageService;
    this.isWarnClearing = userStorage?.getBool(STORED_WARNING) ?? true;
    this.isRememberAmount = userStorage?.getBool(STORED_REMEMBERING) ?? false;
    this.lastAmount = Number(userStorage?.getString(STORED_AMOUNT)) || undefined;
    this.oddsPolicy = readOddsPolicy(userStorage?.getString(STORED_ODDS));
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

  setOddsPolicy(policy: BetSaveAny) {
    if (policy === this.oddsPolicy) return;
    this.oddsPolicy = policy;
    this.#storageService.userStorage?.setString(STORED_ODDS, JSON.stringify(policy));
  }
}

export const ICouponSettingsServiceTid = createToken<CouponSettingsService>('ICouponSettingsService');
