import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { followUserSettings } from '@/core/storage/user-settings';

const STORED_SWITCH = 'isQuickBetEnable';
const STORED_AMOUNT = 'quickBetAmount';

/**
 * Settings for quick bets: single bets that the user places by a long press on an odds button, without the bet slip.
 */
export class QuickBetService {
  isQuickBetEnable = false;
  /** The stake, for example in euros, not in cents. If undefined or 0, quick bets use the smallest stake. */
  quickBetAmount?: number = undefined;

  readonly #storageService: MMKVStorageService;

  constructor(storageService: MMKVStorageService) {
    this.#storageService = storageService;
    makeAutoObservable(this, {}, { autoBind: true });
    followUserSettings([STORED_SWITCH, STORED_AMOUNT], this.init);
  }

  /**
   * Reads the user's settings from the device: whether a long press on an odds button places a bet, and the stake of
   * such bets.
   */
  init() {
    const { userStorage } = this.#storageService;
    this.isQuickBetEnable = userStorage?.getBool(STORED_SWITCH) ?? false;
    this.quickBetAmount = Number(userStorage?.getString(STORED_AMOUNT)) || undefined;
  }

  toggleQuickBet() {
    this.isQuickBetEnable = !this.isQuickBetEnable;
    this.#storageService.userStorage?.setBool(STORED_SWITCH, this.isQuickBetEnable);
  }

  setQuickBetAmount(amount: number) {
    this.quickBetAmount = amount;
    this.#storageService.userStorage?.setString(STORED_AMOUNT, String(amount));
  }
}

export const IQuickBetServiceTid = createToken<QuickBetService>('IQuickBetService');
