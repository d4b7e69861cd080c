import { AxiosError } from 'axios';
import { call, delay, fork, put, select, take, takeLatest } from 'redux-saga/effects';
import { awaitFate, resumeOrders } from '@/account/orders/follow-order';
import { noteOrder } from '@/account/orders/sent-orders';
import { accountProviderActions } from '@/account/provider/slice';
import { ApiManager, WithdrawalsApi } from '@/api';
import { getRequestError } from '@/api/errors';
import type { RootState } from '@/core/store';
import {
  selectCreatedWithdrawal,
  selectWithdrawalSmsCode,
  selectWithdrawalVerificationId,
} from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { EBalanceWithdrawModalWindowType, EWithdrawalProblem } from '../state/vocabulary';
import { readEarlier, resumeWithdrawal, tellFate } from './lost-answer';
import { tellFailure } from './tell-failure';
import { isCodeSpent, type Withdrawal, withdrawalOrders } from './withdrawal-orders';
import { selectNewWithdrawal } from './withdrawal-record';

/** The server counts the money anew in this time. */
const UNTIL_BALANCE_MOVES = 2000;

const selectOrder = (state: RootState) => {
  const newWithdrawal = selectNewWithdrawal(state);
  const verificationId = selectWithdrawalVerificationId(state);
  if (!newWithdrawal || !verificationId) return undefined;
  return { newWithdrawal, verificationId, verificationCode: selectWithdrawalSmsCode(state) };
};
type Order = NonNullable<ReturnType<typeof selectOrder>>;

/** In milliseconds. So soon the list mostly tells, and nobody hears of an error before the money is there. */
const UNTIL_LOSS_IS_TOLD = 1500;

function* tellLoss(reason: unknown) {
  yield delay(UNTIL_LOSS_IS_TOLD);
  yield put(actions.loseWithdrawalAnswer(getRequestError(reason)));
}

const send = async (order: Order) => {
  const { data } = await ApiManager.getApi(WithdrawalsApi).createWithdrawalTransaction(order);
  if (!data?.items[0]) throw new AxiosError('Without the withdrawal the answer is as good as lost');
  return data;
};

function* createWithdrawalSaga(order: Order) {
  const { newWithdrawal, verificationId: codeId } = order;
  const { accountId, methodId, amount } = newWithdrawal;
  let earlier: string[] | undefined;
  try {
    earlier = yield call(readEarlier, newWithdrawal);
  } catch (error) {
    yield* tellFailure(getRequestError(error));
  }
  if (!earlier) return;
  if (isCodeSpent(accountId, codeId)) {
    yield* tellFailure({ code: EWithdrawalProblem.NoCode });
    return;
  }
  const sent = noteOrder(withdrawalOrders, { accountId, content: { methodId, amount, codeId }, earlier });
  yield* tellFate(sent, yield* awaitFate(withdrawalOrders, sent, send(order), tellLoss));
}

/** One code after the other: what is typed before the last one is answered isn't heard, nor what follows the right one. */
function* createWithdrawals() {
  while (true) {
    yield take(actions.createWithdrawal);
    const { codeFate, isCodeAwaited }: ReturnType<typeof selectCreatedWithdrawal> =
      yield select(selectCreatedWithdrawal);
    if (codeFate !== 'checked') continue;
    // Who types faster than the server answers waits for the id of the code, unless another one is asked for.
    if (isCodeAwaited) {
      yield take([
        actions.fetchVerificationIdentifierSuccess,
        actions.fetchVerificationIdentifierError,
        actions.fetchVerificationIdentifier,
      ]);
    }
    const order: Order | undefined = yield select(selectOrder);
    // Not by `call`, which would also wait for the end of what is followed.
    yield* order ? createWithdrawalSaga(order) : tellFailure({ code: EWithdrawalProblem.NoCode });
  }
}

function* createWithdrawalSuccessSideEffectsSaga() {
  yield put(actions.changeWithdrawModal({ modalType: EBalanceWithdrawModalWindowType.SUCCESS }));
  yield delay(UNTIL_BALANCE_MOVES);
  yield put(accountProviderActions.getDefaultAccount());
}

export function* watchWithdrawal() {
  yield takeLatest(actions.createWithdrawalSuccess, createWithdrawalSuccessSideEffectsSaga);
  yield fork(createWithdrawals);
  yield fork(resumeOrders<Withdrawal>, withdrawalOrders, resumeWithdrawal);
}
