import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { selectData } from './data';

/**
 * Returns an object without an id after a log-out, so test `selectAccountId` to find out whether there is an account.
 */
export const selectAccount = (state: RootState) => selectData(state).defaultAccount.entry;
export const selectIsAccountLoading = (state: RootState) =>
  selectData(state).defaultAccount.fetchItem.loading;
export const selectAccountId = (state: RootState) => selectAccount(state)?.id;
export const selectAccountCurrencyId = (state: RootState) => selectAccount(state)?.currencyId;

const roundToHundredths = (amount: number) => Number(amount.toFixed(2));

/**
 * Returns the balance or the bonus amount of the account. Returns 0 if there is no account, and NaN if the server has
 * sent no readable amount.
 */
const selectWallet = (state: RootState, wallet: 'balance' | 'bonus') => {
  const account = selectAccount(state);
  return account?.[wallet] || (account?.id ? (account[wallet] ?? Number.NaN) : 0);
};
export const getAccountBalance = (state: RootState) => selectWallet(state, 'balance');
export const getAccountBonus = (state: RootState) => selectWallet(state, 'bonus');
/** The balance, for example in euros, not in cents. 0 if there is no account. */
export const selectAccountBalance = createSelector([getAccountBalance], roundToHundredths);
export const selectAccountBonus = createSelector([getAccountBonus], roundToHundredths);

/** @kept Not used by this app, but by other apps that share this code and show the sum of all open bets. */
export const selectCurrentBetsAmount = (state: RootState) => selectData(state).extraData.currentBetsAmount;
/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether the sum of the user's open bets is
 * being loaded.
 */
export const selectCurrentBetsAmountLoading = (state: RootState) =>
  selectData(state).extraData.fetchItems.loading;

/** @kept Not used by this app, but by other apps that share this code and use the older selector names. */
export {
  selectAccount as getAccount,
  selectAccountCurrencyId as getAccountCurrencyId,
  selectAccountId as getAccountId,
  selectCurrentBetsAmount as getCurrentBetsAmount,
  selectCurrentBetsAmountLoading as getCurrentBetsAmountLoading,
};
