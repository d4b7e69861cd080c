import type { Task } from 'redux-saga';
import { call, cancel, delay, fork, put, type SagaReturnType, select, take } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import {
  createUnknownError,
  type ErrorPayload,
  getErrorOrUnknown,
  getFirstError,
  isHttpClientError,
} from '@/api/errors';
import type { Bet } from '@/api/models/bets';
import { adjustAmountForBackend } from '@/core/amounts/hundredths';
import { ErrorCode } from '@/core/wire';
import { readIsConnected } from '@/platform/network';
import type { StreamChannel } from '@/sports-data/events/store/state';
import { sellBet } from '../data/server';
import { betsHistoryProviderActions as actions } from '../data/slice';
import type { CashoutOffer } from '../data/state';
import { ECashoutStatusView } from '../data/vocabulary';
import { DEFAULT_ERROR, OFFLINE } from './errors';
import { readSoldBet } from './lost-sale';
import { selectCashoutUpdatesChannelSSE, selectCurrentCashout } from './selectors';

/** So long the result of a sale counts as news. */
export const TIME_DELAY_MAKE_CASHOUT = 4000;

const BAD_REQUEST = 400;
const TIMED_OUT = 408;
const SERVER_ERROR = 500;

/** After these the offers that are shown can't be trusted. */
const OUTDATING_ERRORS: (string | undefined)[] = [
  ErrorCode.CashoutNotAllowed,
  ErrorCode.IncorrectCashoutAmount,
  ErrorCode.ClientInvalidAccount,
  ErrorCode.CashoutNotAvailable,
];

/** After these the bet itself may be over, or sold: browsers send a sale again by themselves when a connection breaks. */
const ENDING_ERRORS: (string | undefined)[] = [ErrorCode.CashoutNotAllowed, ErrorCode.CashoutNotAvailable];

/** No more offers until the tab comes into sight again. */
function* fail(error: ErrorPayload) {
  yield put(actions.unsubscribeCashoutSSE());
  yield put(actions.makeCashoutError(error));
}

/** Fresh offers come at once, unless the tab has been left meanwhile. */
function* failWithFreshOffers(error: ErrorPayload) {
  const channel: StreamChannel | null = yield select(selectCashoutUpdatesChannelSSE);
  yield call(fail, error);
  if (channel) yield put(actions.subscribeCashoutSSE());
}

function* succeed(sale: Parameters<typeof actions.makeCashoutSuccess>[0]) {
  yield put(actions.makeCashoutSuccess(sale));
  yield put(actions.fetchBetsStatistics());
  // The stream that tells of moved money may have fallen silent.
  yield put(accountProviderActions.getDefaultAccount());
}

function* renewBets() {
  yield put(actions.renewHistoryBets());
  yield put(actions.fetchBetsStatistics());
}

function* findSale(betId: string, sentAt?: number) {
  const bet: Bet | undefined = yield call(readSoldBet, betId, sentAt);
  if (bet) yield call(succeed, { betId, cashoutAmount: bet.amount });
  return !!bet;
}

function* refuse(betId: string, error: ErrorPayload) {
  const isOver = ENDING_ERRORS.includes(error.code);
  if (isOver && ((yield call(findSale, betId)) as boolean)) return;
  if (OUTDATING_ERRORS.includes(error.code)) yield call(failWithFreshOffers, error);
  else yield put(actions.makeCashoutError(error));
  if (isOver) yield call(renewBets);
}

/** Nobody knows yet whether the bet was sold. It is never asked for twice: the bet itself tells. */
function* findOut(betId: string, isAnswered: boolean, sentAt: number) {
  const isSold: boolean = yield call(findSale, betId, isAnswered ? undefined : sentAt);
  if (isSold) return;
  yield call(isAnswered ? fail : failWithFreshOffers, createUnknownError(DEFAULT_ERROR));
  yield call(renewBets);
}

export function* makeCashoutSaga(offer: CashoutOffer | null) {
  if (!offer) {
    yield call(fail, createUnknownError(DEFAULT_ERROR));
    return;
  }
  const isConnected: boolean = yield call(readIsConnected);
  if (!isConnected) {
    yield put(actions.makeCashoutError({ code: OFFLINE }));
    return;
  }
  const { accountId, betId, amount } = offer;
  const cashoutAmount = adjustAmountForBackend(amount);
  const sentAt = Date.now();
  try {
    const { data }: SagaReturnType<typeof sellBet> = yield call(sellBet, {
      betSale: { accountId, betId, cashoutAmount },
    });
    yield call(succeed, { ...data, betId, cashoutAmount });
  } catch (thrown) {
    const status = isHttpClientError(thrown) ? thrown.response?.status : undefined;
    // Whatever else answers stands between the app and the server, and the server may go on without it.
    const isAnswered = status === SERVER_ERROR || !!getFirstError(thrown);
    if (status === BAD_REQUEST) yield call(refuse, betId, getErrorOrUnknown(thrown));
    else if (!status || status >= SERVER_ERROR || status === TIMED_OUT)
      yield call(findOut, betId, isAnswered, sentAt);
    else yield call(fail, createUnknownError(DEFAULT_ERROR));
  }
}

function* endNews() {
  yield delay(TIME_DELAY_MAKE_CASHOUT);
  yield put(actions.setCashoutStatusView(ECashoutStatusView.NONE));
}

/** One sale after the other: a press that comes before the last one is answered isn't heard. */
export function* sellBets() {
  let news: Task | undefined;
  while (true) {
    yield take(actions.makeCashout);
    // At once: the closing dialog drops it.
    const offer: CashoutOffer | null = yield select(selectCurrentCashout);
    if (news) yield cancel(news);
    yield call(makeCashoutSaga, offer);
    news = yield fork(endNews);
  }
}
