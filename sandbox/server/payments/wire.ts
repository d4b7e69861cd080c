import type { Deposit, PaymentOrder, Withdrawal } from '../../world';
import type { Body } from '../body';
import { invalidRequest } from '../errors';

export const transactionRecord = ({ createdAt, ...transaction }: Deposit | Withdrawal) => ({
  ...transaction,
  createdAt: new Date(createdAt).toISOString(),
});

/** Reads the fields of a request that are the same for deposits and withdrawals. */
export function readOrder({ accountId, methodId, amount }: Body, ownAccountId: string): PaymentOrder {
  if (accountId !== ownAccountId) throw invalidRequest('This account is not yours');
  if (typeof methodId !== 'number' || typeof amount !== 'number') {
    throw invalidRequest('Money is moved by a method and an amount');
  }
  return { methodId, amount };
}
