import type { AxiosResponse } from 'axios';
import { call, delay, fork, put, select, take, takeLatest } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import { ApiManager, WithdrawalsApi } from '@/api';
import { type ErrorPayload, getErrorsPayload } from '@/api/errors';
import type { ItemList } from '@/api/models/lists';
import type { NewWithdrawal, PaymentTransaction } from '@/api/models/payments';
import { getRetryInterval } from '@/core/retry';
import type { RootState } from '@/core/store';
import {
  selectCreatedWithdrawal,
  selectWithdrawalSmsCode,
  selectWithdrawalVerificationId,
} from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { EBalanceWithdrawModalWindowType } from '../state/vocabulary';
import { getWithdrawals } from './histories';
import { keepAnswer } from './keep-answer';
import { selectNewWithdrawal } from './withdrawal-record';

type Transactions = AxiosResponse<ItemList<PaymentTransaction>>;

/** The server counts the money anew in this time. */
const UNTIL_BALANCE_MOVES = 2000;

const selectOrder = (state: RootState) => {
  const newWithdrawal = selectNewWithdrawal(state);
  if (!newWithdrawal) return undefined;
  return {
    newWithdrawal,
    verificationId: selectWithdrawalVerificationId(state),
    verificationCode: selectWithdrawalSmsCode(state),
  };
};
type Order = NonNullable<ReturnType<typeof selectOrder>>;

const createWithdrawalTransaction = (order: Order) =>
  ApiManager.getApi(WithdrawalsApi).createWithdrawalTransaction(order);

function* readWithdrawals(): Generator<unknown, PaymentTransaction[], Transactions> {
  const { data } = yield call(getWithdrawals, {});
  return data.items;
}

/** The user waits in front of the code. */
const LONGEST_PAUSE = 4000;

function* readWithdrawalsAtLast() {
  for (let failures = 0; ; failures++) {
    try {
      return (yield call(readWithdrawals)) as PaymentTransaction[];
    } catch {
      yield delay(getRetryInterval(failures, { maxInterval: LONGEST_PAUSE }));
    }
  }
}

const findNew = (
  { amount, methodId }: NewWithdrawal,
  earlier: readonly PaymentTransaction[],
  now: readonly PaymentTransaction[],
) => {
  const isOfThisKind = (item: PaymentTransaction) => item.amount === amount && item.methodId === methodId;
  const known = earlier.filter(isOfThisKind).map(({ createdAt }) => createdAt);
  return now.find((item) => isOfThisKind(item) && !known.includes(item.createdAt));
};

/** Only a refusal of the server's own says for sure that no money has left. */
const isRefusal = (failure: ErrorPayload) =>
  !!getErrorsPayload({ fetchInfo: { error: failure } })?.length && Number(failure.response?.status) < 500;

/** It is never sent again unasked: the user's withdrawals tell whether it was made. */
function* learnWhetherMade({ newWithdrawal }: Order, earlier?: readonly PaymentTransaction[]) {
  const now: PaymentTransaction[] = yield call(readWithdrawalsAtLast);
  const made = earlier && findNew(newWithdrawal, earlier, now);
  if (made) {
    yield put(actions.createWithdrawalSuccess({ items: [made] }));
    return;
  }
  yield put(actions.setEarlierWithdrawals(now));
  yield put(actions.allowCodeAgain());
}

function* createWithdrawalSaga(order: Order) {
  let { earlier }: ReturnType<typeof selectCreatedWithdrawal> = yield select(selectCreatedWithdrawal);
  try {
    earlier ??= (yield call(readWithdrawals)) as PaymentTransaction[];
    const { data }: Transactions = yield call(createWithdrawalTransaction, order);
    yield put(actions.createWithdrawalSuccess(data));
  } catch (error) {
    const failure = keepAnswer(error);
    if (isRefusal(failure)) {
      yield put(actions.createWithdrawalError(failure));
      return;
    }
    yield put(actions.loseWithdrawalAnswer(failure));
    yield call(learnWhetherMade, order, earlier);
  }
}

/** One code after the other: what is typed before the last one is answered isn't heard, nor what follows the right one. */
function* createWithdrawals() {
  while (true) {
    yield take(actions.createWithdrawal);
    const { codeFate }: ReturnType<typeof selectCreatedWithdrawal> = yield select(selectCreatedWithdrawal);
    if (codeFate === 'right') continue;
    const order: Order | undefined = yield select(selectOrder);
    if (order) yield call(createWithdrawalSaga, order);
    else yield put(actions.createWithdrawalError(keepAnswer(new Error('Nothing to withdraw'))));
  }
}

function* createWithdrawalSuccessSideEffectsSaga() {
  yield put(actions.changeWithdrawModal({ modalType: EBalanceWithdrawModalWindowType.SUCCESS }));
  yield delay(UNTIL_BALANCE_MOVES);
  yield put(accountProviderActions.getDefaultAccount());
}

/** Before a code can come: afterwards nobody could tell an earlier withdrawal from the one that was asked for. */
function* readEarlierWithdrawals() {
  try {
    const earlier: PaymentTransaction[] = yield call(readWithdrawals);
    yield put(actions.setEarlierWithdrawals(earlier));
  } catch {
    // They are read again before the withdrawal leaves.
  }
}

export function* watchWithdrawal() {
  yield takeLatest(actions.fetchVerificationIdentifier, readEarlierWithdrawals);
  yield takeLatest(actions.createWithdrawalSuccess, createWithdrawalSuccessSideEffectsSaga);
  yield fork(createWithdrawals);
}
