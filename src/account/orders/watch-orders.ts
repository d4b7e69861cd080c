import type { Action } from '@reduxjs/toolkit';
import { buffers, type EventChannel, eventChannel } from 'redux-saga';
import { untilUserLooks } from '@/account/lock/until-user-looks';
import { getAccountId } from '@/account/provider/workflows';
import { call, fork, put, race, take, takeEvery } from '@/core/store/effects';
import { findInBackground } from './find-order';
import { isInDoubt, type Order, type OrderKind } from './order';
import { followOrder, notifiedAsMade, untilNotified } from './place-order';
import type { OrderResult } from './read-response';
import {
  closeOrder,
  forgetOldOrders,
  isOpen,
  lockOrder,
  readOrder,
  readOrders,
  releaseAllOrders,
  releaseOrder,
  saveOrderStatus,
  watchOrdersOfOtherTabs,
} from './sent-orders';

/** How a feature reports the results of bets and other orders for which the user isn't waiting in this tab. */
interface WatchingOptions<Content, Entry> {
  /** Reports a result that the user doesn't know yet, or that differs from what the user was told before. */
  correct(result: OrderResult<unknown, Entry>, order: Order<Content>): Generator;
  /** Delays the message that a bet or other order was carried out, for example until a dialog is closed. */
  untilUserIsFree?(): Generator;
  /**
   * Delays messages about bets and other orders of other tabs, and about those from before the start of the app, until
   * the user opens the screen for this kind of order.
   */
  untilScreenIsOpen?(): Generator;
  /** Called when another tab or the last run of the app has left a bet or other order without a result. */
  onUnresolved?(): Generator;
  /** Called when another tab has told the user the result of a bet or other order. */
  onNotifiedElsewhere?(order: Order<Content>): Generator;
  /**
   * Handles a bet or other order whose result was never reported. By default, the app searches for the result in the
   * background.
   */
  resume?(order: Order<Content>): Generator;
}

/** Looks for newer results of a bet or other order, and reports each one, until the result is final. */
function* followUntilFinal<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  { correct, untilUserIsFree }: WatchingOptions<Content, Entry>,
  sent: Order<Content>,
) {
  const isNotifiedAsMade = (action: Action) => notifiedAsMade.match(action) && action.payload === sent.id;
  for (let order = sent; isOpen(order); ) {
    const { result, isKnown } = yield* race({
      result: call(function* () {
        const found = yield* findInBackground(kind, order);
        if (found?.orderStatus === 'made' && untilUserIsFree) yield* untilUserIsFree();
        return found;
      }),
      isKnown: take(isNotifiedAsMade),
    });
    if (isKnown) return;
    if (!result) return closeOrder(kind, order);
    const isMade = result.orderStatus === 'made';
    const { isNewResult, saved }: ReturnType<typeof saveOrderStatus<Content>> = saveOrderStatus(
      kind,
      order,
      result.orderStatus,
    );
    // Report "made" even if another tab has reported it, because this tab has shown a different result.
    if (isMade || isNewResult) yield* correct(result, order);
    order = saved;
  }
}

/**
 * Waits for the response to a bet or other order whose user was told a result before it arrived, for example after a
 * device slept.
 */
function* awaitLateResponse<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  { correct }: WatchingOptions<Content, Entry>,
  order: Order<Content>,
  late: Promise<OrderResult<unknown, Entry>>,
) {
  const result = yield* call(() => late);
  const { orderStatus } = result;
  const saved = readOrder(kind, order);
  const isUnknown = saved?.told?.as === 'unknown' && isOpen(saved);
  // Save an error response, although it isn't a final result, because the search for the result can then end sooner.
  if (orderStatus === 'failed' && isUnknown) saveOrderStatus(kind, order, orderStatus);
  if (isInDoubt(orderStatus)) return;
  if (!saveOrderStatus(kind, order, orderStatus).isNewResult) return;
  if (orderStatus === 'made') yield put(notifiedAsMade(order.id));
  yield* correct(result, order);
}

/** Handles a bet or other order whose result was unknown when the app started, or that another tab has sent. */
function* takeOver<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  { untilScreenIsOpen, onUnresolved, onNotifiedElsewhere, resume }: WatchingOptions<Content, Entry>,
  found: Order<Content>,
) {
  if (untilScreenIsOpen) yield* untilScreenIsOpen();
  const lock = call(function* () {
    yield call(untilUserLooks);
    yield lockOrder(kind, found);
  });
  if (!found.told) {
    if (onUnresolved) yield* onUnresolved();
    yield race([lock, call(untilNotified<Content, Entry>, kind, found)]);
    const saved = readOrder(kind, found);
    // If the bet or other order isn't stored any more, the other tab has reported its result, but couldn't save the
    // result on a full device.
    if (onNotifiedElsewhere && (!saved || saved.told)) yield* onNotifiedElsewhere(saved ?? found);
  }
  yield lock;
  const order = readOrder(kind, found);
  if (!order || !isOpen(order)) releaseOrder(kind, found);
  else if (order.told || !resume) yield put(followOrder({ kind: kind.name, order }));
  else yield* resume(order);
}

const openChannel = <Content, Entry>(kind: OrderKind<Content, Entry>, accountId: string) =>
  eventChannel<Order<Content>>((emit) => watchOrdersOfOtherTabs(kind, accountId, emit), buffers.expanding());

/**
 * Reports the results of bets, or of another kind of order, for which the user isn't waiting in this tab: if the user
 * was told a result that may be wrong, or if the app was restarted or a tab was closed before the result was known.
 * Runs until the user logs out.
 */
export function* watchOrders<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  options: WatchingOptions<Content, Entry>,
) {
  yield takeEvery(followOrder, function* ({ payload }) {
    if (payload.kind !== kind.name) return;
    const order = payload.order as Order<Content>;
    if (payload.late) {
      yield fork(awaitLateResponse<Content, Entry>, kind, options, order, payload.late as never);
    }
    yield* followUntilFinal(kind, options, order);
  });
  let accountId: string | undefined;
  while (!accountId) accountId = yield* call(getAccountId);
  forgetOldOrders(kind, accountId);
  const otherTabs: EventChannel<Order<Content>> = openChannel(kind, accountId);
  const seenIds = new Set<string>();
  try {
    const open = readOrders(kind, accountId).filter(isOpen);
    while (true) {
      const order: Order<Content> = open.shift() ?? (yield* take(otherTabs));
      if (seenIds.has(order.id)) continue;
      seenIds.add(order.id);
      yield fork(takeOver<Content, Entry>, kind, options, order);
    }
  } finally {
    otherTabs.close();
    releaseAllOrders();
  }
}
