import type { NewWithdrawal, PaymentTransaction } from '@/api/models/payments';
import { onDevice } from '@/core/storage/on-device';

/** What of a withdrawal may be kept on the device: its parameters hold the number of a card. */
export type KeptWithdrawal = Pick<NewWithdrawal, 'accountId' | 'methodId' | 'amount'>;

interface KeptCodes {
  /** Who reads the SMS elsewhere may come back to an app that has started anew. */
  last?: KeptWithdrawal & { id: string };
  used: string[];
  /** The last withdrawal that was confirmed. A list that is behind doesn't show it yet. */
  made?: PaymentTransaction;
  /** When it was found, the user having been told of a refusal. Nothing once he has ordered another one. */
  foundAt?: number;
}

const kept = onDevice<KeptCodes>('withdrawalCodes');
const readKept = (): KeptCodes => ({ used: [], ...kept.read() });
const MOST_USED = 10;

const readLast = ({ accountId, methodId, amount }: NewWithdrawal) => {
  const { last } = readKept();
  const isItsOwn = last?.accountId === accountId && last.methodId === methodId && last.amount === amount;
  return isItsOwn ? last.id : undefined;
};

/** The ids of the codes that were sent to the user, by the withdrawal that each confirms. */
export class SentCodes {
  private readonly ids = new Map<string, string>();

  add(withdrawal: NewWithdrawal, id: string) {
    const { accountId, methodId, amount } = withdrawal;
    this.ids.set(JSON.stringify(withdrawal), id);
    kept.keep({ ...readKept(), last: { id, accountId, methodId, amount } });
  }

  /** The one that still counts. */
  find(withdrawal: NewWithdrawal) {
    const id = this.ids.get(JSON.stringify(withdrawal)) ?? readLast(withdrawal);
    return id && readKept().used.includes(id) ? undefined : id;
  }

  /** Another one may be on its way to the user, under an id that nobody knows. */
  drop(withdrawal: NewWithdrawal) {
    this.ids.delete(JSON.stringify(withdrawal));
    if (readLast(withdrawal)) kept.keep({ ...readKept(), last: undefined });
  }
}

export const forgetCodes = kept.forget;

export const keepMade = (made: PaymentTransaction, foundAt?: number) =>
  kept.keep({ ...readKept(), made, foundAt });
export const readMade = () => readKept().made;

/** In milliseconds. So soon he may order it again in a tab that hasn't told him. */
const LONGEST_NEWS = 60_000;
export const readFound = () => {
  const { made, foundAt = 0 } = readKept();
  return Math.abs(Date.now() - foundAt) < LONGEST_NEWS ? made : undefined;
};

/** Each leaves once. False if it has, be it from another tab. */
export const spendCode = (id: string) => {
  const codes = readKept();
  if (codes.used.includes(id)) return false;
  kept.keep({ ...codes, used: [...codes.used, id].slice(-MOST_USED), foundAt: undefined });
  return true;
};

/** For another try, after a refusal. */
export const returnCode = (id: string) => {
  const { used, ...codes } = readKept();
  kept.keep({ ...codes, used: used.filter((other) => other !== id) });
};
