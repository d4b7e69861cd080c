import { getAccountId } from '@/account/provider/workflows';
import { type CashoutMessage, cashoutMessage } from '@/api/models/bets';
import { readStream, subscribeToSSE } from '@/api/streams';
import { CoreConfiguration } from '@/core/config';
import { selectAccessToken, storageProviderActions } from '@/core/storage';
import { call, put, race, select, take, takeLatest } from '@/core/store/effects';
import type { EventSourceEvent } from '@/platform/event-source';
import { betsHistoryProviderActions as actions } from '../data/slice';
import { selectCashoutPrices, selectCashoutUpdatesSSEConfiguration } from './selectors';

const { clear, removeItem, setInitialValues, setItem } = storageProviderActions;

function* waitForOtherToken(token?: string) {
  let current = token;
  while (current === token) {
    yield take([setItem, removeItem, setInitialValues, clear]);
    current = yield* select(selectAccessToken);
  }
}

/**
 * Receives the prices at which running bets can be sold, until the list of bets is closed. Opens a new stream for each
 * new access token, and keeps the known prices meanwhile.
 */
export function* subscribeCashoutUpdatesSSESaga() {
  const accountId = yield* call(getAccountId);
  if (!accountId) return;
  const address = yield* select(selectCashoutUpdatesSSEConfiguration, accountId);
  const prices = yield* select(selectCashoutPrices);
  // True if price updates may have been missed. Kept across streams, because a new token often replaces a stream
  // before it has opened.
  let hasMissed = Object.keys(prices).length > 0;
  function* followPrices(type: EventSourceEvent['type'], message?: CashoutMessage) {
    if (type === 'error' || type === 'pending') hasMissed = true;
    if (type === 'open' && hasMissed) {
      hasMissed = false;
      yield put(actions.forgetCashouts());
    }
    if (message?.cashoutUpdate) yield put(actions.setCashoutsSSE(message.cashoutUpdate));
  }
  while (true) {
    const token = yield* select(selectAccessToken);
    if (token) {
      const channel = subscribeToSSE(
        CoreConfiguration.getInstance().sseBuilder.createInstance(address, {
          withCredentials: true,
          headers: { Authorization: `Bearer ${token}` },
        }),
      );
      try {
        yield put(actions.setCashoutChannelSSE(channel));
        // The event source reconnects by itself, so only a new token ends this.
        yield race([
          call(readStream<CashoutMessage>, channel, cashoutMessage, followPrices),
          call(waitForOtherToken, token),
        ]);
      } finally {
        channel.close();
      }
    } else yield call(waitForOtherToken, token);
  }
}

export function* unsubscribeCashoutUpdatesSSESaga() {
  yield put(actions.setCashoutChannelSSE(null));
}

/** Keeps at most one price stream open. Each of the two actions cancels the workflow that the other has started. */
export function* watchPrices() {
  const { subscribeCashoutSSE, unsubscribeCashoutSSE } = actions;
  yield takeLatest([subscribeCashoutSSE, unsubscribeCashoutSSE], function* ({ type }) {
    yield call(
      type === subscribeCashoutSSE.type ? subscribeCashoutUpdatesSSESaga : unsubscribeCashoutUpdatesSSESaga,
    );
  });
}
