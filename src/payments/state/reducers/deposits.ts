import { type ErrorPayload, endRequest, startRequest } from '@/api/errors';
import type { ItemList } from '@/api/models/lists';
import type { PaymentTransaction, WebPayment } from '@/api/models/payments';
import type { PayloadAction } from '@/core/store';
import { type BalanceState, type DepositForm, initialState, type PaymentsQuery } from '../state';
import { EPaymentModalTypes } from '../vocabulary';
import { startHistory } from './start-history';

export const depositReducers = {
  togglePaymentModal: (
    { layout }: BalanceState,
    { payload }: PayloadAction<{ paymentModalType: EPaymentModalTypes | null }>,
  ) => {
    layout.paymentModalType = payload.paymentModalType;
  },
  setOriginUrl: ({ data }: BalanceState, { payload }: PayloadAction<{ url: string }>) => {
    data.payment.originUrl = payload.url;
  },

  fetchPayments: ({ data }: BalanceState, { payload }: PayloadAction<PaymentsQuery>) =>
    startHistory(data.payment.history, payload),
  fetchPaymentsSuccess: (
    { data: { payment } }: BalanceState,
    { payload }: PayloadAction<ItemList<PaymentTransaction>>,
  ) => {
    payment.history.items = payload.items;
    endRequest(payment.history.fetchItems);
  },
  fetchPaymentsError: ({ data }: BalanceState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(data.payment.history.fetchItems, payload),

  setPaymentFormData: ({ data }: BalanceState, { payload }: PayloadAction<Partial<DepositForm>>) => {
    Object.assign(data.payment.formData, payload);
  },
  resetPaymentFormData: ({ data }: BalanceState) => {
    data.payment.formData = initialState.data.payment.formData;
    data.payment.startedDeposit = undefined;
  },

  /** Deletes the previous payment at once, so that its wallet address isn't shown for the new one. */
  createPayment: ({ data: { payment } }: BalanceState) => {
    payment.createData.payment = undefined;
    payment.startedDeposit = { amount: payment.formData.amount, methodId: payment.methods.selectedId };
    startRequest(payment.createData.fetchInfo);
  },
  createPaymentSuccess: (
    { data: { payment } }: BalanceState,
    { payload }: PayloadAction<WebPayment | undefined>,
  ) => {
    payment.createData.payment = payload;
    if (payload && payment.startedDeposit) {
      payment.startedDeposit.createdAt = payload.payment?.createdAt;
    }
    endRequest(payment.createData.fetchInfo);
  },
  createPaymentError: ({ data, layout }: BalanceState, { payload }: PayloadAction<ErrorPayload>) => {
    endRequest(data.payment.createData.fetchInfo, payload);
    if (data.payment.startedDeposit) data.payment.startedDeposit.failure = payload;
    layout.paymentModalType = EPaymentModalTypes.Canceled;
  },
  resetPaymentData: ({ data }: BalanceState) => {
    data.payment.createData = initialState.data.payment.createData;
  },
};
