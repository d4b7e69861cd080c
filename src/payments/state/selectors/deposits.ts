import { createSelector } from '@reduxjs/toolkit';
import type { PaymentTransaction } from '@/api/models/payments';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import type { RootState } from '@/core/store';
import type { History } from '../state';
import { selectData, selectLayout } from './data';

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

export const selectPaymentFormData = (state: RootState) => selectData(state).payment.formData;
export const selectCreatedPayment = (state: RootState) => selectData(state).payment.createData;
export const selectPaymentFetchInfoLoading = (state: RootState) =>
  selectCreatedPayment(state).fetchInfo.loading;
export const selectStartedDeposit = (state: RootState) => selectData(state).payment.startedDeposit;
/** Returns the payment method of the last deposit, even if the user has selected another one since. */
export const selectStartedMethod = (state: RootState) => {
  const { items, selectedId } = selectData(state).payment.methods;
  const { methodId = selectedId } = selectStartedDeposit(state) ?? {};
  return items.find(({ id }) => id === methodId);
};
export const selectOriginUrl = (state: RootState) => selectData(state).payment.originUrl;
export const selectPaymentModalType = (state: RootState) => selectLayout(state).paymentModalType;

/** @kept This name was replaced by `selectPaymentModalType`, but other apps that share this code still use it. */
export { selectPaymentModalType as getPaymentModalType };
