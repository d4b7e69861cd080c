import type { PaymentTransaction } from '@/api/models/payments';
import { onDevice } from '@/core/storage/on-device';
import type { KeptWithdrawal } from './sent-codes';

/** A withdrawal that has been sent, and of which the user's list has yet to tell. */
export interface AwaitedWithdrawal extends KeptWithdrawal {
  /** Of the code that went with it. */
  id: string;
  /** When those of the same kind were made that the user had before. */
  earlier: string[];
  sentAt: number;
  /** The server refused it. The list may still show it: an earlier copy was made. */
  refusedAt?: number;
}

/** They outlive the app: who starts it anew would otherwise take the same money out again. */
const kept = onDevice<{ awaited: AwaitedWithdrawal[] }>('awaitedWithdrawals');
export const readAwaited = () => kept.read()?.awaited ?? [];

/** After a refusal the same code may be sent once more. */
const isSame =
  ({ id, sentAt }: AwaitedWithdrawal) =>
  (other: AwaitedWithdrawal) =>
    other.id === id && other.sentAt === sentAt;
const readOthers = (withdrawal: AwaitedWithdrawal) => {
  const isIt = isSame(withdrawal);
  return readAwaited().filter((other) => !isIt(other));
};

export const keepAwaited = (withdrawal: AwaitedWithdrawal) =>
  kept.keep({ awaited: [...readOthers(withdrawal), withdrawal] });

export const isStillAwaited = (withdrawal: AwaitedWithdrawal) => readAwaited().some(isSame(withdrawal));

/** What became of it is known. One that was made is no proof for another that is awaited still. */
export const forgetAwaited = (withdrawal: AwaitedWithdrawal, made?: PaymentTransaction) => {
  const others = readOthers(withdrawal);
  if (others.length === 0) kept.forget();
  else if (!made) kept.keep({ awaited: others });
  else {
    const awaited = others.map((other) => ({ ...other, earlier: [...other.earlier, made.createdAt] }));
    kept.keep({ awaited });
  }
};

/** The server may still be busy with it, whether or not somebody waits for the answer. */
const LONGEST_WORK = 60_000;
/** After a refusal only the list may be behind. */
const LONGEST_LAG = 10_000;

export const isTimeOver = ({ sentAt, refusedAt }: AwaitedWithdrawal) =>
  Math.abs(Date.now() - (refusedAt ?? sentAt)) >= (refusedAt ? LONGEST_LAG : LONGEST_WORK);

export const isAnyUnderWay = (accountId: string) =>
  readAwaited().some((one) => one.accountId === accountId && !one.refusedAt && !isTimeOver(one));

/** What can't be read may be the same: nobody shall take money out twice for it. */
export const isOfKind =
  ({ amount, methodId }: Pick<KeptWithdrawal, 'amount' | 'methodId'>) =>
  (item: Pick<PaymentTransaction, 'amount' | 'methodId'>) =>
    (item.amount || amount) === amount && (item.methodId ?? methodId) === methodId;

/** Lists may tell whole seconds where answers tell more. */
const toSecond = (time: string) => Math.floor(Date.parse(time) / 1000) || 0;

/** Each earlier one stands for one of the list: several may have the same time, or none that can be read. */
export const leaveOut = (items: readonly PaymentTransaction[], earlier: readonly string[]) => {
  const known = earlier.map(toSecond);
  return items.filter(({ createdAt }) => {
    const place = known.indexOf(toSecond(createdAt));
    if (place >= 0) known.splice(place, 1);
    return place < 0;
  });
};

/** What of a list proves that it was made. The user knows its sum and method, also if the list doesn't. */
export const findMadeIn = (items: readonly PaymentTransaction[], awaited: AwaitedWithdrawal) => {
  const { earlier } = readAwaited().find(isSame(awaited)) ?? awaited;
  const made = leaveOut(items.filter(isOfKind(awaited)), earlier).at(-1);
  return made && { ...made, amount: awaited.amount, methodId: awaited.methodId };
};
