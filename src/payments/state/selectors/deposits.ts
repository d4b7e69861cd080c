import type { RootState } from '@/core/store';
import { selectData, selectLayout } from './data';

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
