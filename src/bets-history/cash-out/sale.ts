import { call, delay, fork, put, type SagaReturnType, select, take, takeLatest } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import {
  createUnknownError,
  type ErrorPayload,
  getErrorOrUnknown,
  getFirstError,
  isHttpClientError,
  isTurnedDown,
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
import { lookBriefly, lookOn, readSoldBet } from './lost-sale';
import { selectCashoutUpdatesChannelSSE, selectCurrentCashout } from './selectors';

/** So long the result of a sale counts as news. */
export const TIME_DELAY_MAKE_CASHOUT = 4000;

const [BAD_REQUEST, UNAUTHORIZED, SERVER_ERROR] = [400, 401, 500];

/** After these the offers that are shown can't be trusted. */
const OUTDATING_ERRORS: (string | undefined)[] = [
  ErrorCode.CashoutNotAllowed,
  ErrorCode.IncorrectCashoutAmount,
  ErrorCode.ClientInvalidAccount,
  ErrorCode.CashoutNotAvailable,
];

/** After these the bet itself may be over. */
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

function* refuse(error: ErrorPayload) {
  if (OUTDATING_ERRORS.includes(error.code)) yield call(failWithFreshOffers, error);
  else yield put(actions.makeCashoutError(error));
  if (ENDING_ERRORS.includes(error.code)) yield call(renewBets);
}

/** Gives the bet if it may still turn out to be sold, though the user was told of a failure. */
function* hearFailure(betId: string, thrown: unknown, sentAt: number) {
  const status = isHttpClientError(thrown) ? thrown.response?.status : undefined;
  const failure = createUnknownError(DEFAULT_ERROR);
  if (status === UNAUTHORIZED) {
    yield call(fail, failure);
    return undefined;
  }
  const isRefused = isTurnedDown(status);
  // Whatever else answers stands between the app and the server, and the server may go on without it.
  const isAnswered = status === SERVER_ERROR || !!getFirstError(thrown);
  // It is never asked for twice: the bet itself tells.
  const sold: Bet | undefined = isRefused
    ? yield call(lookBriefly, betId)
    : yield call(readSoldBet, betId, isAnswered ? undefined : sentAt);
  if (sold) {
    yield call(succeed, { betId, cashoutAmount: sold.amount });
    return undefined;
  }
  if (status === BAD_REQUEST) {
    yield call(refuse, getErrorOrUnknown(thrown));
  } else {
    yield call(isAnswered || isRefused ? fail : failWithFreshOffers, failure);
    if (!isRefused) yield call(renewBets);
  }
  return betId;
}

export function* makeCashoutSaga(offer: CashoutOffer | null) {
  if (!offer) {
    yield call(fail, createUnknownError(DEFAULT_ERROR));
    return undefined;
  }
  const isConnected: boolean = yield call(readIsConnected);
  if (!isConnected) {
    yield put(actions.makeCashoutError({ code: OFFLINE }));
    return undefined;
  }
  const { accountId, betId, amount } = offer;
  const cashoutAmount = adjustAmountForBackend(amount);
  const sentAt = Date.now();
  try {
    const { data }: SagaReturnType<typeof sellBet> = yield call(sellBet, {
      betSale: { accountId, betId, cashoutAmount },
    });
    yield call(succeed, { ...data, betId, cashoutAmount });
    return undefined;
  } catch (thrown) {
    return (yield call(hearFailure, betId, thrown, sentAt)) as string | undefined;
  }
}

/** The list of bets may be behind: nobody shall be left with a failure, and his bet be sold. */
function* putRight(betId: string) {
  const sold: Bet | undefined = yield call(lookOn, betId);
  if (sold) yield call(succeed, { betId, cashoutAmount: sold.amount });
}

function* endNews() {
  yield delay(TIME_DELAY_MAKE_CASHOUT);
  yield put(actions.setCashoutStatusView(ECashoutStatusView.NONE));
}

/** One sale after the other: a press that comes before the last one is answered isn't heard. */
export function* sellBets() {
  yield takeLatest([actions.makeCashoutSuccess, actions.makeCashoutError], endNews);
  while (true) {
    yield take(actions.makeCashout);
    // At once: the closing dialog drops it.
    const offer: CashoutOffer | null = yield select(selectCurrentCashout);
    const unclearBetId: string | undefined = yield call(makeCashoutSaga, offer);
    if (unclearBetId) yield fork(putRight, unclearBetId);
  }
}
