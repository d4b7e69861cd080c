import { type ErrorPayload, endRequest, startRequest } from '@/api/errors';
import type { Account, AccountUpdate } from '@/api/models/account';
import type { BetsStatisticsItem } from '@/api/models/bets';
import type { AppliedCoupon } from '@/api/models/coupons';
import { adjustAmountForBackend, adjustAmountForFrontend, sumAmounts } from '@/core/amounts/hundredths';
import type { PayloadAction } from '@/core/store';
import type { ELoyaltyStatus } from '../../vocabulary';
import type { AccountState } from '../state';

interface BalanceAdjustment {
  /** The change of the balance, for example in euros, not in cents. Negative for a stake. */
  adjustment: number;
  bonusWallet: boolean;
}

const toCurrencyUnits = ({ possibleAmount, coupon, ...others }: AppliedCoupon): AppliedCoupon => ({
  ...others,
  possibleAmount: possibleAmount && adjustAmountForFrontend(possibleAmount),
  coupon: {
    ...coupon,
    amount: adjustAmountForFrontend(coupon.amount),
    currency_restrictions: coupon.currency_restrictions?.map(({ currency_id, maxPayout }) => ({
      currency_id,
      maxPayout: adjustAmountForFrontend(maxPayout ?? 0),
    })),
  },
});

/** Reducers for the account, its promotions and the user's coupons for free bets. */
export const moneyReducers = {
  getDefaultAccount: ({ data: { defaultAccount } }: AccountState) => {
    startRequest(defaultAccount.fetchItem);
    if (defaultAccount.entry?.id) delete defaultAccount.update;
  },
  getDefaultAccountSuccess: (
    { data: { defaultAccount } }: AccountState,
    { payload }: PayloadAction<{ defaultAccount: Partial<Account> }>,
  ) => {
    const { balance, bonus } = { ...payload.defaultAccount, ...defaultAccount.update };
    defaultAccount.entry = {
      ...payload.defaultAccount,
      balance: adjustAmountForFrontend(balance),
      bonus: adjustAmountForFrontend(bonus),
    };
    delete defaultAccount.update;
    endRequest(defaultAccount.fetchItem);
  },
  getDefaultAccountError: ({ data }: AccountState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(data.defaultAccount.fetchItem, payload),

  /**
   * Call this after a bet, cash-out, withdrawal or deposit. The app then requests the new balance after two seconds,
   * because servers need some time to update it.
   */
  expectBalanceChange: () => {},
  /** Subtracts a stake from the balance before the server has sent the new balance. */
  updateBalance: (
    { data: { defaultAccount } }: AccountState,
    { payload: { adjustment, bonusWallet } }: PayloadAction<BalanceAdjustment>,
  ) => {
    const { entry, fetchItem } = defaultAccount;
    if (!entry?.id) return;
    const wallet = bonusWallet ? 'bonus' : 'balance';
    entry[wallet] = sumAmounts([entry[wallet] ?? 0, adjustment]);
    if (!fetchItem.loading) return;
    // The app is just loading the account, and the response may still contain the balance from before the bet. Store
    // the new balance, so that it replaces the one in the response.
    defaultAccount.update = {
      balance: adjustAmountForBackend(entry.balance ?? 0),
      bonus: adjustAmountForBackend(entry.bonus ?? 0),
    };
  },
  setBalance: (
    { data: { defaultAccount } }: AccountState,
    { payload: { accountUpdate } }: PayloadAction<AccountUpdate>,
  ) => {
    const { entry, fetchItem } = defaultAccount;
    if (!accountUpdate) return;
    if (fetchItem.loading || !entry?.id) defaultAccount.update = accountUpdate;
    if (!entry?.id) return;
    entry.balance = adjustAmountForFrontend(accountUpdate.balance);
    entry.bonus = adjustAmountForFrontend(accountUpdate.bonus);
  },

  /** @kept This app never dispatches this action. */
  getCurrentBetsAmount: ({ data }: AccountState) => {
    data.extraData.fetchItems.loading = true;
  },
  getCurrentBetsAmountSuccess: (
    { data: { extraData } }: AccountState,
    { payload }: PayloadAction<{ items: Pick<BetsStatisticsItem, 'amount'>[] }>,
  ) => {
    extraData.fetchItems.loading = false;
    extraData.currentBetsAmount = adjustAmountForFrontend(
      payload.items.reduce((sum, { amount }) => sum + amount, 0),
    );
  },
  /** @kept This app never dispatches this action. */
  getCurrentBetsAmountError: ({ data }: AccountState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(data.extraData.fetchItems, payload),

  fetchBonuses: ({ data }: AccountState) => {
    data.bonuses.fetchItem.loading = true;
  },
  setBonuses: (
    { data: { bonuses } }: AccountState,
    { payload }: PayloadAction<{ items: unknown[]; hasMore: boolean }>,
  ) => {
    bonuses.fetchItem.loading = false;
    bonuses.items = payload.items.toReversed();
    bonuses.hasMore = payload.hasMore;
  },
  getBonusesError: ({ data }: AccountState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(data.bonuses.fetchItem, payload),

  fetchLoyalty: ({ data }: AccountState) => {
    data.loyalty.fetchItem.loading = true;
  },
  fetchLoyaltySuccess: (
    { data: { loyalty } }: AccountState,
    { payload }: PayloadAction<{ items: AppliedCoupon[] }>,
  ) => {
    endRequest(loyalty.fetchItem);
    loyalty.items = payload.items.map(toCurrencyUnits);
  },
  fetchLoyaltyError: ({ data }: AccountState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(data.loyalty.fetchItem, payload),
  setLoyaltyStatus: ({ data }: AccountState, { payload }: PayloadAction<ELoyaltyStatus>) => {
    data.loyalty.filters.currentStatus = payload;
  },
};
