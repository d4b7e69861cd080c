import { createSelector } from '@reduxjs/toolkit';
import type { PaymentTransaction } from '@/api/models/payments';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import type { RootState } from '@/core/store';
import type { History } from '../state';
import { selectData } from './data';

const toUnits = (transaction: PaymentTransaction) => ({
  ...transaction,
  amount: adjustAmountForFrontend(transaction.amount),
});
const withAmountsInUnits = <Query>(history: History<Query>) => ({
  ...history,
  items: history.items.map(toUnits),
});

export const selectPaymentHistory = createSelector(
  [(state: RootState) => selectData(state).payment.history],
  withAmountsInUnits,
);
export const selectWithdrawalHistory = createSelector(
  [(state: RootState) => selectData(state).withdrawal.history],
  withAmountsInUnits,
);
