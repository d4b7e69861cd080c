import { getAccountId } from '@/account/provider/workflows';
import { type CashoutMessage, cashoutMessage } from '@/api/models/bets';
import { followStream } from '@/api/streams';
import { selectAccessToken } from '@/core/storage';
import { call, put, select, takeLatest } from '@/core/store/effects';
import type { EventSourceEvent } from '@/platform/event-source';
import { betsHistoryProviderActions as actions } from '../data/slice';
import { selectCashoutUpdatesSSEConfiguration } from './selectors';

/** Follows the cash-out prices of running bets while the bets list is focused. */
export function* subscribeCashoutUpdatesSSESaga() {
  const accountId = yield* call(getAccountId);
  if (!accountId) return;
  const address = yield* select(selectCashoutUpdatesSSEConfiguration, accountId);

  function* prepare() {
    const token = yield* select(selectAccessToken);
    return token ? { address, headers: { Authorization: `Bearer ${token}` } } : undefined;
  }

  function* handle(type: EventSourceEvent['type'], message?: CashoutMessage) {
    // The server sends the price of each bet that can still be sold, so forget those from before an interruption.
    if (type === 'open') yield put(actions.forgetCashouts());
    if (message?.cashoutUpdate) yield put(actions.setCashoutsSSE(message.cashoutUpdate));
  }

  yield* call(followStream<CashoutMessage>, {
    prepare,
    storeChannel: actions.setCashoutChannelSSE,
    read: cashoutMessage,
    handle,
  });
}

export function* unsubscribeCashoutUpdatesSSESaga() {
  yield put(actions.setCashoutChannelSSE(null));
}

/** Either action cancels the previous workflow, so that at most one stream is open. */
export function* watchPrices() {
  const { subscribeCashoutSSE, unsubscribeCashoutSSE } = actions;
  yield takeLatest([subscribeCashoutSSE, unsubscribeCashoutSSE], function* ({ type }) {
    yield* call(
      type === subscribeCashoutSSE.type ? subscribeCashoutUpdatesSSESaga : unsubscribeCashoutUpdatesSSESaga,
    );
  });
}
