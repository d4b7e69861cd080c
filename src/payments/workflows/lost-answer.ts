import type { AxiosResponse } from 'axios';
import { call, put, select, take } from 'redux-saga/effects';
import { selectAccountId } from '@/account/provider/selectors';
import { accountProviderActions } from '@/account/provider/slice';
import type { ItemList } from '@/api/models/lists';
import type { PaymentTransaction } from '@/api/models/payments';
import { onDevice } from '@/core/storage/on-device';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { balanceProviderActions as actions } from '../state/slice';
import { EWithdrawalProblem } from '../state/vocabulary';
import { getWithdrawals } from './histories';
import type { KeptWithdrawal } from './sent-codes';

/** A withdrawal that has been sent, and whose answer hasn't come. */
export interface AwaitedWithdrawal extends KeptWithdrawal {
  /** Of the code that went with it. */
  id: string;
  /** When those of the same kind were made that the user had before. */
  earlier: string[];
  sentAt: number;
}

/** They outlive the app: who starts it anew would otherwise take the same money out again. */
const kept = onDevice<{ awaited: AwaitedWithdrawal[] }>('awaitedWithdrawals');
const readAwaited = () => kept.read()?.awaited ?? [];

export const keepAwaited = (withdrawal: AwaitedWithdrawal) =>
  kept.keep({ awaited: [...readAwaited(), withdrawal] });

const isStillAwaited = ({ id }: AwaitedWithdrawal) => readAwaited().some((other) => other.id === id);

/** What became of it is known. One that was made is no proof for another tab's that is awaited still. */
export const forgetAwaited = ({ id }: AwaitedWithdrawal, made?: PaymentTransaction) => {
  const others = readAwaited().filter((other) => other.id !== id);
  if (others.length === 0) kept.forget();
  else if (!made) kept.keep({ awaited: others });
  else {
    const awaited = others.map((other) => ({ ...other, earlier: [...other.earlier, made.createdAt] }));
    kept.keep({ awaited });
  }
};

export function* readWithdrawals(): Generator<unknown, PaymentTransaction[]> {
  const answer = yield call(getWithdrawals, {}, { waitsForToken: true });
  const { data } = answer as AxiosResponse<ItemList<PaymentTransaction>>;
  return data.items;
}

/** What can't be read may be the same: nobody shall take money out twice for it. */
export const isOfKind =
  ({ amount, methodId }: Pick<KeptWithdrawal, 'amount' | 'methodId'>) =>
  (item: PaymentTransaction) =>
    (item.amount || amount) === amount && (item.methodId ?? methodId) === methodId;

/** Each earlier one stands for one of the list: several may have the same time, or none that can be read. */
const findNew = (items: readonly PaymentTransaction[], earlier: readonly string[]) => {
  const known = [...earlier];
  return items.findLast(({ createdAt }) => {
    const place = known.indexOf(createdAt);
    if (place >= 0) known.splice(place, 1);
    return place < 0;
  });
};

/** The server may still be busy with it, whether or not somebody waits for the answer. */
const LONGEST_WORK = 60_000;
/** The user waits in front of the code. */
const LONGEST_PAUSE = 4000;

interface Search {
  /** Then it was made before the refusal, if at all. */
  isRefused?: boolean;
  isOpen?: () => boolean;
}

/** It is never sent again unasked: the user's withdrawals tell whether it was made. */
export function* findMade(
  awaited: AwaitedWithdrawal,
  { isRefused, isOpen = () => true }: Search = {},
): Generator<unknown, PaymentTransaction | undefined> {
  for (let looks = 0; isOpen(); looks++) {
    const isOver = Math.abs(Date.now() - awaited.sentAt) >= LONGEST_WORK;
    try {
      const now = (yield call(readWithdrawals)) as PaymentTransaction[];
      const { earlier } = readAwaited().find(({ id }) => id === awaited.id) ?? awaited;
      const made = findNew(now.filter(isOfKind(awaited)), earlier);
      // The user knows its sum, also if the list doesn't.
      if (made) return { ...made, amount: awaited.amount, methodId: awaited.methodId };
      if (isRefused || isOver) return undefined;
    } catch {
      // Nobody knows, so nothing is told.
    }
    yield call(pauseBeforeRetry, looks, isOver ? {} : { maxInterval: LONGEST_PAUSE });
  }
  return undefined;
}

export const tellFate = (made?: PaymentTransaction) =>
  made
    ? actions.createWithdrawalSuccess({ items: [made] })
    : actions.createWithdrawalError({ code: EWithdrawalProblem.NotMade });

/** Tells what became of the withdrawals during which the last run of the app ended. */
export function* resumeWithdrawals() {
  let accountId: string | undefined = yield select(selectAccountId);
  while (!accountId) {
    yield take(accountProviderActions.getDefaultAccountSuccess);
    accountId = yield select(selectAccountId);
  }
  for (const awaited of readAwaited().filter((withdrawal) => withdrawal.accountId === accountId)) {
    yield put(actions.loseWithdrawalAnswer());
    // The tab that has sent it may be open still, and tell the user itself.
    const isOpen = () => isStillAwaited(awaited);
    const made: PaymentTransaction | undefined = yield call(findMade, awaited, { isOpen });
    const isNews = isOpen();
    forgetAwaited(awaited, made);
    yield put(isNews ? tellFate(made) : actions.allowCodeAgain());
  }
}
