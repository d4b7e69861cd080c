import { sleep, withRetry } from '@/core/retry';
import { detectSleep, getReturnedAt } from '@/platform/app-return';
import { classifyFailure } from './classify-failure';
import { findInList } from './find-in-list';
import type { Order, OrderKind, OrderStatus } from './order';
import { updateOrder } from './sent-orders';

/**
 * The time limit for reading the server's list is short, because the user is waiting to see why a bet or other order
 * was refused.
 */
const LIST_TIMEOUT_MS = 1500;
const RETRY_OPTIONS = { minInterval: 500, factor: 1, maxAttempts: 2, randomize: false };

/** Searches the server's list for a bet or other order once. Returns undefined if the list can't be read in time. */
export const findInListBriefly = <Content, Entry>(kind: OrderKind<Content, Entry>, order: Order<Content>) => {
  const search = withRetry(() => findInList(kind, order), RETRY_OPTIONS).catch(() => undefined);
  return Promise.race([search, sleep(LIST_TIMEOUT_MS)]);
};

export interface OrderResult<Response = unknown, Entry = unknown> {
  orderStatus: OrderStatus;
  response?: Response;
  /**
   * The bets or withdrawals in the server's list that show the result of the request. Only set if the app learned from
   * the list, and not from a response, that the request was carried out.
   */
  own?: readonly Entry[];
  /** The error that the request has thrown. */
  reason?: unknown;
}

const WAKE_UP_CHECK_MS = 1000;
/**
 * If a timer that runs every second pauses for this long, the device has slept. A busy device delays timers too, but by
 * less.
 */
const SHORTEST_SLEEP_MS = 5000;

/** Saves when the device wakes up during a request, because some phones send a pending request only then. */
const saveWakeUps = <Content, Entry>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  request: Promise<unknown>,
) => {
  let last = order.sentAt;
  let checkedAt = order.sentAt;
  const check = () => {
    detectSleep();
    const now = Date.now();
    // Detect the sleep by the time since the last check, too, because a phone may end the request before it notifies
    // the app that it is visible again.
    const hasSlept = now - checkedAt >= SHORTEST_SLEEP_MS;
    checkedAt = now;
    const wokeAt = hasSlept ? now : getReturnedAt();
    if (wokeAt <= last) return;
    last = wokeAt;
    updateOrder(kind, order, { wokeAt });
  };
  const timer = setInterval(check, WAKE_UP_CHECK_MS);
  const stop = async () => {
    check();
    // Check once more whether the device has slept, because the notification that the app is visible again may follow a
    // moment later.
    await sleep(WAKE_UP_CHECK_MS);
    check();
    clearInterval(timer);
  };
  request.then(stop, stop);
};

/**
 * Waits for the response to a bet or other order. After an error, also checks the server's list: when a connection
 * breaks, browsers may send a request twice, and the refusal of the second copy doesn't mean that the first one failed.
 */
export const readResponse = async <Content, Entry, Response>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  request: Promise<Response>,
): Promise<OrderResult<Response, Entry>> => {
  saveWakeUps(kind, order, request);
  try {
    return { orderStatus: 'made', response: await request };
  } catch (reason) {
    const orderStatus = classifyFailure(reason);
    if (orderStatus === 'unsent' || orderStatus === 'unknown') return { orderStatus, reason };
    const { own } = (await findInListBriefly(kind, order)) ?? {};
    return own ? { orderStatus: 'made', own } : { orderStatus, reason };
  }
};
