import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { selectData } from './data';

/** Empty after a log-out: whoever needs an account asks for its id. */
export const selectAccount = (state: RootState) => selectData(state).defaultAccount.entry;
export const selectIsAccountLoading = (state: RootState) =>
  selectData(state).defaultAccount.fetchItem.loading;
/** Absent while there is no account. */
export const selectAccountId = (state: RootState) => selectAccount(state)?.id;
export const selectAccountCurrencyId = (state: RootState) => selectAccount(state)?.currencyId;

const roundToHundredths = (amount: number) => Number(amount.toFixed(2));

/** Without an account it isn't a number, and neither is a sum of the account's that can't be read. */
const selectWallet = (state: RootState, wallet: 'balance' | 'bonus') => {
  const account = selectAccount(state);
  return account?.[wallet] || (account?.id ? (account[wallet] ?? Number.NaN) : 0);
};
export const getAccountBalance = (state: RootState) => selectWallet(state, 'balance');
export const getAccountBonus = (state: RootState) => selectWallet(state, 'bonus');
/** In units of the account's currency; 0 without an account. */
export const selectAccountBalance = createSelector([getAccountBalance], roundToHundredths);
export const selectAccountBonus = createSelector([getAccountBonus], roundToHundredths);

/** @kept */
export const selectCurrentBetsAmount = (state: RootState) => selectData(state).extraData.currentBetsAmount;
/** @kept */
export const selectCurrentBetsAmountLoading = (state: RootState) =>
  selectData(state).extraData.fetchItems.loading;

/** @kept */
export {
  selectAccount as getAccount,
  selectAccountCurrencyId as getAccountCurrencyId,
  selectAccountId as getAccountId,
  selectCurrentBetsAmount as getCurrentBetsAmount,
  selectCurrentBetsAmountLoading as getCurrentBetsAmountLoading,
};
