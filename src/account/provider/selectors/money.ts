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

// Without an account they are no numbers.
export const getAccountBalance = (state: RootState) => selectAccount(state)?.balance || 0;
export const getAccountBonus = (state: RootState) => selectAccount(state)?.bonus || 0;
/** In units of the account's currency; 0 without an account. */
export const selectAccountBalance = createSelector([getAccountBalance], roundToHundredths);
export const selectAccountBonus = createSelector([getAccountBonus], roundToHundredths);

export const selectCurrentBetsAmount = (state: RootState) => selectData(state).extraData.currentBetsAmount;
export const selectCurrentBetsAmountLoading = (state: RootState) =>
  selectData(state).extraData.fetchItems.loading;

export {
  selectAccount as getAccount,
  selectAccountCurrencyId as getAccountCurrencyId,
  selectAccountId as getAccountId,
  selectCurrentBetsAmount as getCurrentBetsAmount,
  selectCurrentBetsAmountLoading as getCurrentBetsAmountLoading,
};
