import type { NewWithdrawal } from '@/api/models/payments';
import { onDevice } from '@/core/storage/on-device';
import { isCodeSpent } from './withdrawal-orders';

/** Who reads the SMS elsewhere may come back to an app that has started anew. */
const last = onDevice<Pick<NewWithdrawal, 'accountId' | 'methodId' | 'amount'> & { id: string }>(
  'withdrawalCode',
);
export const forgetLastCode = last.forget;

const readLast = ({ accountId, methodId, amount }: NewWithdrawal) => {
  const kept = last.read();
  const isItsOwn = kept?.accountId === accountId && kept.methodId === methodId && kept.amount === amount;
  return isItsOwn ? kept.id : undefined;
};

/** The ids of the codes that were sent to the user, by the withdrawal that each confirms. */
export class SentCodes {
  private readonly ids = new Map<string, string>();

  add(withdrawal: NewWithdrawal, id: string) {
    const { accountId, methodId, amount } = withdrawal;
    this.ids.set(JSON.stringify(withdrawal), id);
    last.keep({ id, accountId, methodId, amount });
  }

  /** The one that still counts. */
  find(withdrawal: NewWithdrawal) {
    const id = this.ids.get(JSON.stringify(withdrawal)) ?? this.findEarlier(withdrawal);
    return id && isCodeSpent(withdrawal.accountId, id) ? undefined : id;
  }

  /** Of the last run. The device doesn't keep where the money was to go: one that was sent since may be for another card. */
  private findEarlier(withdrawal: NewWithdrawal) {
    const id = readLast(withdrawal);
    return id && [...this.ids.values()].includes(id) ? undefined : id;
  }

  /** Another one may be on its way to the user, under an id that nobody knows. */
  drop(withdrawal: NewWithdrawal) {
    this.ids.delete(JSON.stringify(withdrawal));
    if (readLast(withdrawal)) last.forget();
  }
}
