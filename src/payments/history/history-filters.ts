import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { PaymentStatus } from '@/core/wire';
import { selectPaymentHistory, selectWithdrawalHistory } from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { ETransactionStatus } from './vocabulary';

/** The filters of the payment history. Each value is the key of a translated text. */
export const EHistoryType = {
  Payment: 'payment',
  Withdrawal: 'withdrawal',
  InProcess: 'in processing',
} as const;
export type EHistoryType = (typeof EHistoryType)[keyof typeof EHistoryType];

export const HISTORY_FILTERS = [
  { title: EHistoryType.Payment },
  { title: EHistoryType.Withdrawal },
  { title: EHistoryType.InProcess },
] as const;

/** Leaves out unpaid deposits, which some servers list, because the history shows each deposit as paid. */
const selectPaidDeposits = createSelector([selectPaymentHistory], (history) => ({
  ...history,
  items: history.items.filter(({ status = PaymentStatus.Success }) => status === PaymentStatus.Success),
}));

interface HistorySource {
  request: () => ReturnType<typeof actions.fetchPayments | typeof actions.fetchWithdrawals>;
  select: (state: RootState) => ReturnType<typeof selectPaymentHistory | typeof selectWithdrawalHistory>;
  status: ETransactionStatus;
}

export const HISTORY_SOURCES: Record<EHistoryType, HistorySource> = {
  [EHistoryType.Payment]: {
    request: () => actions.fetchPayments({}),
    select: selectPaidDeposits,
    status: ETransactionStatus.Deposit,
  },
  [EHistoryType.Withdrawal]: {
    request: () => actions.fetchWithdrawals({ statuses: [PaymentStatus.Success] }),
    select: selectWithdrawalHistory,
    status: ETransactionStatus.Withdraw,
  },
  [EHistoryType.InProcess]: {
    request: () => actions.fetchWithdrawals({ statuses: [PaymentStatus.InProgress] }),
    select: selectWithdrawalHistory,
    status: ETransactionStatus.Pending,
  },
};
