import { createAction } from '@reduxjs/toolkit';
import { call, delay, type Effect, put, race, take } from '@/core/store/effects';
import { matchOrdersToList } from './find-in-list';
import { findWhileUserWaits } from './find-order';
import {
  getAge,
  getMeaning,
  isInDoubt,
  LONGEST_WORK_MS,
  type Order,
  type OrderDraft,
  type OrderKind,
} from './order';
import { findInListBriefly, type OrderResult, readResponse } from './read-response';
import {
  findSameUnreported,
  getSendingAge,
  isOpen,
  isReportedHere,
  readOrder,
  readOrders,
  saveNewOrder,
  saveOrderStatus,
} from './sent-orders';

type LateResponse = Promise<OrderResult>;

/** Starts looking for a newer result of a bet or other order, because the user was told one that may be wrong. */
export const followOrder = createAction<{ kind: string; order: Order; late?: LateResponse }>('orders/follow');

/** Dispatched when this tab tells the user that a bet or other order was carried out. The payload is the order's id. */
export const notifiedAsMade = createAction<string>('orders/notifiedAsMade');

/** How a feature reports the results of its bets or other orders to the user. */
export interface OrderNotifier<Content, Entry, Response> {
  notify(result: OrderResult<Response, Entry>, order: OrderDraft<Content>): Generator;
  /**
   * Called instead of `notify` if the user knows already that the bet or other order was carried out, for example from
   * another tab.
   */
  stopWaiting(): Effect | Generator;
}

interface PlacingOptions<Content, Entry, Response> extends OrderNotifier<Content, Entry, Response> {
  /**
   * Sends the bet or other order. If the server accepts an id, include `order.id` in the request. The server can then
   * refuse a copy: browsers may repeat a request by themselves after the connection was closed.
   */
  send(order: Order<Content>): Promise<Response>;
  /**
   * The time at which the user decided to place the bet or other order, by default the time of the call. If the user
   * learned only later that an equal earlier order was successful after all, the new order isn't sent. The app reports
   * the success of the earlier order again instead.
   */
  decidedAt?: number;
  /** Called right before the request is sent. Returns false if the request must not be sent any more. */
  canSend?(): Generator<unknown, boolean>;
  /**
   * Called if nothing is sent because an equal bet or other order was carried out already. Returns false if the user
   * knows about that order and needs no message.
   */
  needsEarlierResult?(): Generator<unknown, boolean>;
  /** Called when the bet or other order is stored on the device and is about to be sent. */
  onSend?(order: Order<Content>): Generator;
  /** Called when the response is lost or late. `reason` is the error of the request, if there was one. */
  onResponseLost?(reason: unknown): Effect | Generator;
  /**
   * Tells the user at once that the response was lost, instead of letting them wait. The final result follows later.
   */
  isInBackground?: boolean;
}

const POLL_INTERVAL_MS = 1000;
/** No bet or other order is sent later than this after the user's press, because the user may not want it any more. */
const SENDING_LIMIT_MS = 15_000;
/**
 * If the response to a bet or other order hasn't arrived after this time, the app also looks for the order in the
 * server's list. A request over a dead connection fails only after a minute.
 */
const LATE_RESPONSE_MS = 10_000;

/**
 * Waits until a tab has told the user the result of a bet or other order. Polls storage instead of waiting for the
 * order's lock, because the lock is held until the result is final, and phones and pages without HTTPS have no locks.
 */
export function* untilNotified<Content, Entry>(kind: OrderKind<Content, Entry>, order: Order<Content>) {
  while (!readOrder(kind, order)?.told) yield delay(POLL_INTERVAL_MS);
}

/** Whether the user still waits for the result of a bet or other order, in any tab. */
const isAnyAwaited = <Content, Entry>(kind: OrderKind<Content, Entry>, accountId: string) =>
  readOrders(kind, accountId).some(({ told }) => !told);

interface EarlierEntries<Content, Entry> {
  /** Ids of the bets or withdrawals in the server's list that are equal to the new one. */
  earlier: string[];
  /**
   * An equal earlier bet or other order that was carried out, although the user was told another result before sending
   * the new one.
   */
  made?: Order<Content>;
  own?: readonly Entry[];
}

/**
 * Reads the server's list right before a bet or other order is sent, so that the app doesn't mistake an earlier equal
 * one in this list for the new one.
 */
function* readListBeforeSending<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  draft: OrderDraft<Content>,
  decidedAt: number,
): Generator<unknown, EarlierEntries<Content, Entry>> {
  type Matches = Awaited<ReturnType<typeof matchOrdersToList<Content, Entry>>>;
  const { accountId, content } = draft;
  let matches: Matches;
  do {
    // Wait for the results of earlier bets and other orders, because those may still appear in the server's list.
    while (isAnyAwaited(kind, accountId)) yield delay(POLL_INTERVAL_MS);
    matches = yield* call(matchOrdersToList<Content, Entry>, kind, draft);
  } while (isAnyAwaited(kind, accountId));
  const { orders, found, remaining } = matches;
  const isLike = (entry: Entry) => kind.isLike(content, entry);
  const made = orders.find(({ id, told }) => {
    if (!told || !found.get(id)?.some(isLike)) return false;
    return told.as !== 'made' || (!!told.insteadOf && told.at > decidedAt);
  });
  return { earlier: remaining.filter(isLike).map(kind.getId), made, own: made && found.get(made.id) };
}

/**
 * Sends a bet or other order and waits for its result: from the response or, if that is late or lost, from the server's
 * list.
 */
function* awaitResult<Content, Entry, Response>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  { send, onResponseLost, isInBackground }: PlacingOptions<Content, Entry, Response>,
): Generator<unknown, OrderResult<Response, Entry> & { late?: LateResponse }> {
  type Result = OrderResult<Response, Entry>;
  const isLost = ({ orderStatus }: Result) =>
    isInDoubt(orderStatus) && (kind.needsList || !getMeaning(orderStatus).hasResponse);
  const request = readResponse(kind, order, send(order));
  const { response } = yield* race({ response: request, timeout: delay(LATE_RESPONSE_MS) });
  if (response && !isLost(response)) return response;
  const pending = response ? {} : { late: request };
  if (isInBackground) {
    // Look for the bet or other order in the server's list before telling the user that the result is unknown. Most
    // servers add it to the list at once.
    const search = yield* call(findInListBriefly<Content, Entry>, kind, order);
    return search?.own
      ? { orderStatus: 'made', own: search.own }
      : { orderStatus: 'unknown', reason: response?.reason, ...pending };
  }
  const { late, found } = yield* race({
    late: call(function* () {
      yield onResponseLost?.(response?.reason);
      const result = yield* call(() => request);
      if (!isLost(result)) return result;
      yield take(() => false);
    }),
    found: call(function* () {
      const result = yield* findWhileUserWaits(kind, order);
      // If the server's list doesn't show the result, wait for the response, but no longer than a server works on a
      // request.
      if (result.orderStatus === 'unknown') {
        yield race([request, delay(LONGEST_WORK_MS - getSendingAge(kind, order))]);
      }
      return result;
    }),
  });
  return late ?? { reason: response?.reason, ...(found as Result), ...pending };
}

/** Tells the user the result of a bet or other order. If the result may be wrong, starts looking for a newer one. */
export function* finishOrder<Content, Entry, Response>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  { late, ...result }: OrderResult<Response, Entry> & { late?: LateResponse },
  { notify, stopWaiting }: OrderNotifier<Content, Entry, Response>,
) {
  const { isNewResult, saved } = saveOrderStatus(kind, order, result.orderStatus);
  if (isOpen(saved) || late) yield put(followOrder({ kind: kind.name, order: saved, late }));
  const isKnown = !isNewResult && saved.told.as === 'made';
  yield isKnown ? stopWaiting() : call(notify, result, order);
}

/**
 * Returns what became of a bet or other order that was sent by another tab, or before a restart of the app. With
 * `isInBackground`, no screen shows that the app is waiting, so the user must get a message soon.
 */
function* awaitStatus<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  isInBackground = false,
) {
  const { found } = yield* race({
    found: call(findWhileUserWaits<Content, Entry>, kind, order),
    isNotified: call(untilNotified<Content, Entry>, kind, order),
    timeout: isInBackground ? delay(LATE_RESPONSE_MS) : take(() => false),
  });
  return found?.orderStatus ?? readOrder(kind, order)?.told?.as ?? 'unknown';
}

/** Tells the user that an equal bet or other order was carried out already, instead of sending another one. */
function* notifyOfEarlierOrder<Content, Entry, Response>(
  kind: OrderKind<Content, Entry>,
  made: Order<Content>,
  { notify }: OrderNotifier<Content, Entry, Response>,
  own?: readonly Entry[],
) {
  saveOrderStatus(kind, made, 'made');
  yield put(notifiedAsMade(made.id));
  yield* notify({ orderStatus: 'made', own }, made);
}

/**
 * Places a bet or other order, from the user's press until the result is reported. Calls `notify` at most once. If the
 * result may be wrong, `watchOrders` reports the correction.
 */
export function* placeOrder<Content, Entry, Response>(
  kind: OrderKind<Content, Entry>,
  draft: OrderDraft<Content>,
  options: PlacingOptions<Content, Entry, Response>,
) {
  const pressedAt = Date.now();
  const same = findSameUnreported(kind, draft);
  if (same) {
    const isRecent = getSendingAge(kind, same) < LONGEST_WORK_MS;
    const orderStatus = yield* awaitStatus(kind, same, options.isInBackground);
    if (orderStatus === 'made') {
      if (isReportedHere(kind, same)) yield options.stopWaiting();
      else yield* notifyOfEarlierOrder(kind, same, options);
      return;
    }
    // Don't send a bet or other order long after the press. The user can press again.
    if (isRecent) {
      yield* options.notify({ orderStatus: isInDoubt(orderStatus) ? 'unknown' : 'missing' }, same);
      return;
    }
  }
  let earlier = kind.recallEarlier?.(draft.content);
  if (!earlier) {
    const { decidedAt = pressedAt, needsEarlierResult } = options;
    let entries: EarlierEntries<Content, Entry> | undefined;
    try {
      ({ entries } = yield* race({
        entries: call(readListBeforeSending<Content, Entry>, kind, draft, decidedAt),
        timeout: delay(SENDING_LIMIT_MS),
      }));
    } catch (reason) {
      yield* options.notify({ orderStatus: 'unsent', reason }, draft);
      return;
    }
    const { made, own } = entries ?? {};
    if (made) {
      const isNews = !needsEarlierResult || (yield* needsEarlierResult());
      if (isNews) yield* notifyOfEarlierOrder(kind, made, options, own);
      return;
    }
    earlier = entries?.earlier;
  }
  // Check the time since the press, too, because timers stop while the device sleeps.
  if (!earlier || getAge(pressedAt) > SENDING_LIMIT_MS) {
    yield* options.notify({ orderStatus: 'unsent' }, draft);
    return;
  }
  if (options.canSend && !(yield* options.canSend())) return;
  const order = saveNewOrder(kind, { ...draft, earlier });
  if (options.onSend) yield* options.onSend(order);
  yield* finishOrder(kind, order, yield* awaitResult(kind, order, options), options);
}
