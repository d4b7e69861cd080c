import type { AxiosResponse } from 'axios';
import { call, delay, fork, put, race, retry, select } from 'redux-saga/effects';
import { getAccountId } from '@/account/provider/workflows';
import type { ItemList } from '@/api/models/lists';
import type { NewWithdrawal, PaymentTransaction } from '@/api/models/payments';
import type { RootState } from '@/core/store';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { selectCreatedWithdrawal } from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { EWithdrawalProblem } from '../state/vocabulary';
import {
  type AwaitedWithdrawal,
  findMadeIn,
  forgetAwaited,
  isAnyUnderWay,
  isOfKind,
  isStillAwaited,
  isTimeOver,
  readAwaited,
} from './awaited-withdrawals';
import { getWithdrawals } from './histories';
import { keepMade, readFound, spendCode } from './sent-codes';

function* readWithdrawals(): Generator<unknown, PaymentTransaction[]> {
  const answer = yield call(getWithdrawals, {}, { waitsForToken: true });
  const { data } = answer as AxiosResponse<ItemList<PaymentTransaction>>;
  return data.items;
}

function* look(awaited: AwaitedWithdrawal) {
  const items: PaymentTransaction[] = yield call(readWithdrawals);
  return findMadeIn(items, awaited);
}

/** In milliseconds. So long the reason of a refusal may wait for the list. */
const LONGEST_LOOK = 2000;
const UNTIL_NEXT_TRY = 500;

/** One answer of the list must do. */
export function* lookBriefly(awaited: AwaitedWithdrawal) {
  const { made }: { made?: PaymentTransaction } = yield race({
    made: retry(Number.POSITIVE_INFINITY, UNTIL_NEXT_TRY, look, awaited),
    isLate: delay(LONGEST_LOOK),
  });
  return made;
}

/** The user waits in front of the code. */
const LONGEST_PAUSE = 4000;

/** It is never sent again unasked: the user's withdrawals tell whether it was made. */
export function* findMade(
  awaited: AwaitedWithdrawal,
  isOpen = () => true,
): Generator<unknown, PaymentTransaction | undefined> {
  for (let looks = 0; isOpen(); looks++) {
    const isOver = isTimeOver(awaited);
    try {
      const made = (yield call(look, awaited)) as PaymentTransaction | undefined;
      // Of a refused one and one under way, a new one in the list is rather the second.
      const isClear = !awaited.refusedAt || !isAnyUnderWay(awaited.accountId);
      if (isClear && (made || isOver)) return made;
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

/** The user was told of a refusal, and his code was given back to him. */
function* putRight(awaited: AwaitedWithdrawal, made: PaymentTransaction) {
  forgetAwaited(awaited, made);
  spendCode(awaited.id);
  keepMade(made, Date.now());
  yield put(tellFate(made));
}

const selectLastTold = (state: RootState) => selectCreatedWithdrawal(state).withdrawal?.items[0]?.createdAt;

/** Another tab may have found one, and told nobody who looks at this one. Tells when it was made. */
function* hearFromOtherTab(wanted: Parameters<typeof isOfKind>[0]): Generator<unknown, string | undefined> {
  const made = readFound();
  if (!made || !isOfKind(wanted)(made)) return undefined;
  const lastTold = yield select(selectLastTold);
  if (made.createdAt !== lastTold) yield put(tellFate(made));
  return made.createdAt;
}

/** Goes on after a refusal was told: the list may have been behind. */
export function* lookOn(awaited: AwaitedWithdrawal) {
  const isOpen = () => isStillAwaited(awaited);
  yield call(pauseBeforeRetry, 0);
  const made: PaymentTransaction | undefined = yield call(findMade, awaited, isOpen);
  if (!isOpen()) yield call(hearFromOtherTab, awaited);
  else if (made) yield call(putRight, awaited, made);
  else forgetAwaited(awaited);
}

/**
 * The list, read at the last moment before the user's order leaves: whatever it shows isn't this one. Nothing if it shows
 * that he has the money already, of an order that was refused a moment ago.
 */
export function* readBefore(wanted: NewWithdrawal): Generator<unknown, PaymentTransaction[] | undefined> {
  const isWanted = isOfKind(wanted);
  const lastTold = yield select(selectLastTold);
  const items = (yield call(readWithdrawals)) as PaymentTransaction[];
  const refused = readAwaited().filter(
    (awaited) => awaited.refusedAt && awaited.accountId === wanted.accountId && isWanted(awaited),
  );
  for (const awaited of refused) {
    const made = findMadeIn(items, awaited);
    if (made) {
      yield call(putRight, awaited, made);
      return undefined;
    }
  }
  const found = yield call(hearFromOtherTab, wanted);
  return found && found !== lastTold ? undefined : items;
}

/** Tells what became of the withdrawals during which the last run of the app ended. */
export function* resumeWithdrawals() {
  let accountId: string | undefined;
  while (!accountId) accountId = yield call(getAccountId);
  for (const awaited of readAwaited().filter((withdrawal) => withdrawal.accountId === accountId)) {
    if (awaited.refusedAt) {
      yield fork(lookOn, awaited);
      continue;
    }
    yield put(actions.loseWithdrawalAnswer());
    // The tab that has sent it may be open still, and tell the user itself.
    const isOpen = () => isStillAwaited(awaited);
    const made: PaymentTransaction | undefined = yield call(findMade, awaited, isOpen);
    const isNews = isOpen();
    forgetAwaited(awaited, made);
    yield put(isNews ? tellFate(made) : actions.allowCodeAgain());
  }
}
