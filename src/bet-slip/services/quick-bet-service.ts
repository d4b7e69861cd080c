import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';

const STORED_SWITCH = 'isQuickBetEnable';
const STORED_AMOUNT = 'quickBetAmount';

/** Single bets that are placed by holding an odd, without the slip. */
export class QuickBetService {
  isQuickBetEnable = false;
  /** In units of the currency. Unset or 0, the smallest stake is placed. */
  quickBetAmount?: number = undefined;

  readonly #storageService: MMKVStorageService;

  constructor(storageService: MMKVStorageService) {
    this.#storageService = storageService;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Reads what was chosen in earlier runs. */
  init() {
    const { storage } = this.#storageService;
    this.isQuickBetEnable = storage?.getBool(STORED_SWITCH) ?? this.isQuickBetEnable;
    this.quickBetAmount = Number(storage?.getString(STORED_AMOUNT)) || this.quickBetAmount;
  }

  toggleQuickBet() {
    this.isQuickBetEnable = !this.isQuickBetEnable;
    this.#storageService.storage?.setBool(STORED_SWITCH, this.isQuickBetEnable);
  }

  setQuickBetAmount(amount: number) {
    this.quickBetAmount = amount;
    this.#storageService.storage?.setString(STORED_AMOUNT, String(amount));
  }
}

export const IQuickBetServiceTid = createToken<QuickBetService>('IQuickBetService');
