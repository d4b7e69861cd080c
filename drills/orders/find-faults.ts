import { findLongWait } from './find-long-wait';
import { kinds } from './kinds';
import { DEVICE_IS_FULL, type Entry } from './log';
import type { Order } from './order';
import { findSubject, readMessage, readSum } from './read-message';

/**
 * Matches the app's message that the device is offline. If the app shows it before sending a bet, cash-out or
 * withdrawal, the request is never sent. The message then tells the user that the bet, cash-out or withdrawal was not
 * made.
 */
const OFFLINE = /^No internet connection/;

/**
 * The app must report within two seconds that the server has refused a bet or cash-out. The test updates the screen
 * once a second, so allow one second more.
 */
const REFUSAL_LIMIT_SECONDS = 3;
/** The app ends a request after this time and ignores a later response. */
const REQUEST_TIMEOUT_MS = 60_000;
/** After the user's press, the app sends a bet, cash-out or withdrawal within this time or not at all. */
const SENDING_LIMIT_MS = 15_000;
/**
 * If the user repeats a bet, cash-out or withdrawal after a restart, the app first finds out whether the server has
 * accepted the earlier one. The app then sends the new one within this time after the user's press, or not at all.
 */
const EQUAL_ORDER_LIMIT_MS = 75_000;
const END_OF_RUN = /restarts|logs out/;

const REFUSALS = [400, 401, 403, 409, 422];

const nameOf = ({ kind, sum }: Order) => `${kind} ${sum}`;

/** Compares the messages that the user saw with what the server did. Returns a description of each contradiction. */
export const findFaults = (entries: readonly Entry[]) => {
  const orders: Order[] = [];
  const faults: string[] = [];
  const start = entries[0]?.at ?? 0;
  const addFault = (at: number, text: string) => {
    faults.push(`${((at - start) / 1000).toFixed(1)} s: ${text}`);
  };

  const endsRunBetween = (from: number, to: number, end = END_OF_RUN) =>
    entries.some(
      (entry) => entry.what === 'event' && end.test(entry.text) && entry.at >= from && entry.at < to,
    );

  const fullSince = entries.find(
    ({ at: _, ...entry }) => entry.what === 'event' && entry.text === DEVICE_IS_FULL,
  )?.at;
  /**
   * Whether the app has lost all data about this bet, cash-out or withdrawal, because the device was full and the app
   * has restarted.
   */
  const isForgotten = ({ pressedAt, reported }: Order, until = Number.POSITIVE_INFINITY) =>
    fullSince !== undefined &&
    pressedAt >= fullSince &&
    reported !== 'made' &&
    endsRunBetween(pressedAt, until, /restarts/);

  const handleRequest = (entry: Entry & { what: 'sent' }) => {
    const equalOrders = orders.filter(({ kind, sum }) => kind === entry.kind && sum === entry.sum);
    const order = equalOrders.findLast(
      ({ request, wasUnauthorized }) => request === undefined || wasUnauthorized,
    );
    if (!order) return addFault(entry.at, `${entry.kind} ${entry.sum} is sent, but the user didn't order it`);
    const isUnreported = (other: Order) =>
      other !== order && other.request && other.madeCount && !other.reported && !isForgotten(other);
    if (kinds[entry.kind].isRepeatedByMistake && equalOrders.some(isUnreported)) {
      addFault(entry.at, `${nameOf(order)} is sent before the result of an equal order was reported`);
    }
    Object.assign(order, { request: entry.request, wasUnauthorized: false, response: undefined });
  };

  /**
   * True if the app has told the user that the bet, cash-out or withdrawal was made. If a cash-out fails and the user
   * repeats it successfully, this is true for both, because the app needn't report the failure any more.
   */
  const isKnownAsMade = ({ kind, sum, reported, madeCount, pressedAt }: Order) => {
    const isEqual = (other: Order) => other.kind === kind && other.sum === sum;
    const isMadeLater = (other: Order) => other.reported === 'made' && (other.lastReportAt ?? 0) > pressedAt;
    return (
      reported === 'made' ||
      (!!kinds[kind].isOfferedAgain &&
        !madeCount &&
        orders.some((other) => isEqual(other) && isMadeLater(other)))
    );
  };

  const handleMessage = (at: number, text: string) => {
    if (OFFLINE.test(text)) {
      const unsent = orders.findLast(
        (order) => order.request === undefined && !order.reported && !isForgotten(order, at),
      );
      if (unsent) unsent.reported = 'not made';
      return;
    }
    const results = readMessage(text);
    const [result] = results.values();
    if (!result) return;
    const sum = readSum(text);
    const open = orders.filter(
      (order) => results.has(order.kind) && (sum === undefined || order.sum === sum) && !isKnownAsMade(order),
    );
    const remembered = open.filter((order) => !isForgotten(order, at));
    // Find the bet, cash-out or withdrawal that the app's message is about. First search those that the app still
    // remembers. It may have lost others at a restart, because the device's storage was full.
    const message = { at, result, text };
    const order =
      findSubject(remembered, message, endsRunBetween) ?? findSubject(open, message, endsRunBetween);
    // Ignore a message such as "An error occurred" if it fits no withdrawal, because another request may have failed.
    // Messages that begin with "We don't know yet" are always about a bet or cash-out, so don't ignore them.
    if (!order && result === 'unclear' && !/^We don't know yet/.test(text)) return;
    if (!order) return addFault(at, `"${text}" is shown, but no order has this new result`);
    // If two bets have the same sum, the app's messages don't say which one has failed. So if a bet was counted as
    // failed, but is now reported as placed, count the other one as failed instead. The same applies to cash-outs and
    // withdrawals.
    const isEqual = (other: Order) => other !== order && other.kind === order.kind && other.sum === order.sum;
    const equal = remembered.find((other) => isEqual(other) && other.reported !== 'not made');
    if (result === 'made' && order.reported === 'not made' && equal) {
      Object.assign(equal, { reported: 'not made', isReportUncertain: true });
    }
    const { response, pressedAt } = order;
    const { refusalReportSeconds = REFUSAL_LIMIT_SECONDS } = kinds[order.kind];
    const isLate =
      response &&
      !order.reported &&
      at - response.at > 1000 * refusalReportSeconds &&
      !endsRunBetween(response.at, at);
    if (
      isLate &&
      sum === undefined &&
      result === 'not made' &&
      REFUSALS.includes(response.status) &&
      response.status !== 401
    ) {
      const seconds = ((at - response.at) / 1000).toFixed(1);
      addFault(at, `the refusal of ${nameOf(order)} is reported after ${seconds} s`);
    }
    // The app must not report a failure after a status such as 500, because the server may have made the bet, cash-out
    // or withdrawal nevertheless.
    if (result === 'not made' && order.madeCount && !order.reported && response && response.status >= 500) {
      addFault(at, `${nameOf(order)} was made, but is reported as a failure after a ${response.status}`);
    }
    const mayStillArrive = order.request && !response?.status && !order.reported;
    if (result === 'not made' && mayStillArrive && kinds[order.kind].mayStayUnclear) {
      addFault(at, `${nameOf(order)} is reported as a failure, although the server may still make it`);
    }
    // A status such as 400 means that the server has refused the bet, cash-out or withdrawal. Count it as not made,
    // even if the app has told the user that the result is unclear.
    const isRefused =
      result === 'unclear' && REFUSALS.includes(response?.status ?? 0) && !endsRunBetween(pressedAt, at);
    order.reported = isRefused ? 'not made' : result;
    // Allow the app to report the refusal in a second message, because its first message only said that the result is
    // unclear.
    if (isRefused) order.isReportUncertain = true;
    order.lastReportAt = at;
    order.firstReportAt ??= at;
  };

  /**
   * Whether another browser tab has shown the same message within a second. This happens if the user places the same
   * bet, cash-out or withdrawal in both tabs. The test then checks only one of the two messages.
   */
  const isRepeatedInTab = ({ at, text, tab }: Entry & { what: 'message' }) =>
    entries.some(
      (other) =>
        other.what === 'message' &&
        other.text === text &&
        (other.tab ?? 0) < (tab ?? 0) &&
        Math.abs(at - other.at) <= 1000,
    );

  let isLoggedOut = false;
  for (const entry of entries) {
    if (entry.what === 'event' && /logs out|logged in/.test(entry.text)) {
      isLoggedOut = /logs out/.test(entry.text);
    }
    const order = 'request' in entry && orders.find(({ request }) => request === entry.request);
    if (entry.what === 'pressed') {
      orders.push({ kind: entry.kind, sum: entry.sum, pressedAt: entry.at, madeCount: 0 });
    } else if (entry.what === 'sent') handleRequest(entry);
    else if (entry.what === 'message' && !isRepeatedInTab(entry)) handleMessage(entry.at, entry.text);
    else if (order && entry.what === 'made') order.madeCount += 1;
    else if (order && entry.what === 'reverted') order.madeCount -= 1;
    else if (order && entry.what === 'response' && entry.at - order.pressedAt < REQUEST_TIMEOUT_MS) {
      // The app ignores a response that arrives after the user has logged out. Treat it like a lost connection, which
      // has status 0.
      order.response = isLoggedOut ? { ...entry, status: 0 } : entry;
      order.wasUnauthorized = entry.status === 401;
    }
  }

  /**
   * Whether the user has placed the same bet, cash-out or withdrawal twice: shortly before a restart of the app, and
   * after it. The app then waits for the result of the first one before it sends the second one.
   */
  const waitsForEqual = ({ kind, sum, pressedAt }: Order) =>
    orders.some(
      (other) =>
        other.kind === kind &&
        other.sum === sum &&
        other.pressedAt < pressedAt &&
        other.pressedAt > pressedAt - REQUEST_TIMEOUT_MS &&
        endsRunBetween(other.pressedAt, pressedAt),
    );

  const getSendingLimit = (order: Order) => (waitsForEqual(order) ? EQUAL_ORDER_LIMIT_MS : SENDING_LIMIT_MS);

  /** Whether the app has reported the result of an earlier bet, cash-out or withdrawal instead of sending this one. */
  const isReplaced = (order: Order) => {
    const { kind, sum, pressedAt } = order;
    const waits = waitsForEqual(order);
    const end = pressedAt + getSendingLimit(order);
    const isAboutEarlier = (text: string) => {
      const result = readMessage(text).get(kind);
      return waits ? !!result : result === 'made';
    };
    return entries.some(
      ({ at, ...entry }) =>
        entry.what === 'message' &&
        isAboutEarlier(entry.text) &&
        (kinds[kind].isStoppedBySuccess || (readSum(entry.text) ?? sum) === sum) &&
        at >= pressedAt &&
        at < end,
    );
  };

  /**
   * Whether the server has refused this withdrawal with status 401 after the user was logged out. The app then shows no
   * message after the next log-in.
   */
  const isRefusedAfterLogOut = ({ kind, wasUnauthorized, response, madeCount }: Order) =>
    kind === 'withdrawal' && !!wasUnauthorized && response?.status === 0 && !madeCount;

  /**
   * Whether the app needn't tell the user what became of this bet, cash-out or withdrawal, for example because the app
   * was restarted before sending it. After a restart, the app also needn't report a failed cash-out, because the list
   * of bets still shows the cash-out button.
   */
  const needsNoMessage = (order: Order) =>
    isRefusedAfterLogOut(order) ||
    (order.request
      ? !!kinds[order.kind].isOfferedAgain &&
        !order.madeCount &&
        endsRunBetween(order.pressedAt, Number.POSITIVE_INFINITY)
      : isReplaced(order) || endsRunBetween(order.pressedAt, order.pressedAt + getSendingLimit(order)));

  /**
   * Returns the bets, cash-outs or withdrawals of the same kind and amount that the user started after the app's first
   * message about this one. If there was no message, returns all of this kind and amount.
   */
  const findRepetitions = ({ kind, sum, firstReportAt = 0 }: Order) =>
    orders.filter((other) => other.kind === kind && other.sum === sum && other.pressedAt > firstReportAt);

  /**
   * Whether the app needn't report that this bet, cash-out or withdrawal failed, because the user has placed the same
   * one again. A message about the failure would seem to be about the second one.
   */
  const isRepeated = (order: Order) =>
    findRepetitions(order).some(
      ({ kind, madeCount, reported }) =>
        madeCount > 0 ||
        (reported === 'not made' &&
          (kinds[kind].isOfferedAgain || endsRunBetween(order.pressedAt, Number.POSITIVE_INFINITY))),
    );

  for (const order of orders) {
    const { pressedAt, reported, madeCount, request } = order;
    if (needsNoMessage(order) || isForgotten(order) || (!madeCount && isKnownAsMade(order))) continue;
    const name = nameOf(order);
    // Check how long the user waits for the result, unless the user has placed the same bet again. The app then reports
    // the newer bet first, because the user is waiting for its result.
    const missing = findRepetitions(order).length === 0 && findLongWait(order, entries);
    if (missing) addFault(pressedAt, `the user waits too long for ${missing} about ${name}`);
    if (madeCount > 1) addFault(pressedAt, `${name} was made ${madeCount} times`);
    if (madeCount && reported !== 'made') {
      addFault(pressedAt, `${name} was made, but the last message says "${reported}"`);
    } else if (!madeCount && !reported) {
      addFault(pressedAt, `${name} was ${request ? 'not made' : 'never sent'}, and there is no message`);
    } else if (
      !madeCount &&
      reported === 'unclear' &&
      !kinds[order.kind].mayStayUnclear &&
      !isRepeated(order)
    ) {
      addFault(pressedAt, `${name} was not made, but the last message says that this is unclear`);
    }
  }
  return faults;
};
