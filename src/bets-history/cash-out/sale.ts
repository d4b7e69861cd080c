import type { Task } from 'redux-saga';
import { call, cancel, delay, fork, put, type SagaReturnType, select, take } from 'redux-saga/effects';
import { createUnknownError, type ErrorPayload, getErrorOrUnknown, isHttpClientError } from '@/api/errors';
import { sellBet } from '@/bet-slip/server/bets';
import { adjustAmountForBackend } from '@/core/amounts/hundredths';
import { ErrorCode } from '@/core/wire';
import type { StreamChannel } from '@/sports-data/events/store/state';
import { betsHistoryProviderActions as actions } from '../data/slice';
import type { CashoutOffer } from '../data/state';
import { ECashoutStatusView } from '../data/vocabulary';
import { DEFAULT_ERROR } from './errors';
import { selectCashoutUpdatesChannelSSE, selectCurrentCashout } from './selectors';

/** So long the result of a sale counts as news. */
export const TIME_DELAY_MAKE_CASHOUT = 4000;

const BAD_REQUEST = 400;

/** After these the offers that are shown can't be trusted. */
const OUTDATING_ERRORS: (string | undefined)[] = [
  ErrorCode.CashoutNotAllowed,
  ErrorCode.IncorrectCashoutAmount,
  ErrorCode.ClientInvalidAccount,
  ErrorCode.CashoutNotAvailable,
];

function* refuse(error: ErrorPayload) {
  if (!OUTDATING_ERRORS.includes(error.code)) {
    yield put(actions.makeCashoutError(error));
    return;
  }
  // The tab may have been left meanwhile.
  const channel: StreamChannel | null = yield select(selectCashoutUpdatesChannelSSE);
  yield put(actions.unsubscribeCashoutSSE());
  yield put(actions.makeCashoutError(error));
  if (channel) yield put(actions.subscribeCashoutSSE());
}

/** Nobody knows whether the bet was sold. It is never asked for twice: the bets themselves tell. */
function* doubt() {
  yield put(actions.unsubscribeCashoutSSE());
  yield put(actions.makeCashoutError(createUnknownError(DEFAULT_ERROR)));
  yield put(actions.renewHistoryBets());
  yield put(actions.fetchBetsStatistics());
}

/** Tells whether the bets have to be looked at again, as the server may still be busy with the sale. */
export function* makeCashoutSaga(offer: CashoutOffer | null) {
  try {
    if (!offer) throw new Error('There is no offer to take');
    const { accountId, betId, amount } = offer;
    const cashoutAmount = adjustAmountForBackend(amount);
    const { data }: SagaReturnType<typeof sellBet> = yield call(sellBet, {
      betSale: { accountId, betId, cashoutAmount },
    });
    yield put(actions.makeCashoutSuccess({ ...data, betId, cashoutAmount }));
    yield put(actions.fetchBetsStatistics());
    return false;
  } catch (thrown) {
    if (isHttpClientError(thrown) && thrown.response?.status === BAD_REQUEST) {
      yield call(refuse, getErrorOrUnknown(thrown));
      return false;
    }
    yield call(doubt);
    return true;
  }
}

function* endNews(isInDoubt: boolean) {
  yield delay(TIME_DELAY_MAKE_CASHOUT);
  yield put(actions.setCashoutStatusView(ECashoutStatusView.NONE));
  if (isInDoubt) yield put(actions.renewHistoryBets());
}

/** One sale after the other: a press that comes before the last one is answered isn't heard. */
export function* sellBets() {
  let news: Task | undefined;
  while (true) {
    yield take(actions.makeCashout);
    // At once: the closing dialog drops it.
    const offer: CashoutOffer | null = yield select(selectCurrentCashout);
    if (news) yield cancel(news);
    const isInDoubt: boolean = yield call(makeCashoutSaga, offer);
    news = yield fork(endNews, isInDoubt);
  }
}
