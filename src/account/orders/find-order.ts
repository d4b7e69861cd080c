import { isRepeatUseless } from '@/api/errors';
import { pauseBeforeRetry } from '@/core/store/app-return';
import { call, delay, race, take } from '@/core/store/effects';
import { findInList, type ListSearch } from './find-in-list';
import {
  getAge,
  getMeaning,
  LATEST_ARRIVAL_MS,
  LIST_LAG_MS,
  LONGEST_WORK_MS,
  type Order,
  type OrderKind,
} from './order';
import type { OrderResult } from './read-response';
import { getSendingAge, readOrder } from './sent-orders';

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;
const LONGEST_PAUSE_WHILE_USER_WAITS_MS = 5000;
/**
 * The time that one request for the server's list of bets or withdrawals may take. Each search lasts at least this
 * long, even if the bet or other order was sent long ago, so that one request can finish.
 */
const ONE_REQUEST_MS = 10_000;

type FoundResult<Entry> = OrderResult<never, Entry>;

/** Returns undefined while the server may still carry out the request. */
const toResult = <Content, Entry>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  search?: ListSearch<Content, Entry>,
): FoundResult<Entry> | undefined => {
  if (search?.own) return { orderStatus: 'made', own: search.own };
  const isMissing = search?.isOver || (search?.isMissing && getSendingAge(kind, order) >= LATEST_ARRIVAL_MS);
  return isMissing ? { orderStatus: 'missing' } : undefined;
};

interface SearchOptions {
  /** Returns the milliseconds until the search may end without a result. */
  getTimeLeft: () => number;
  longestPause?: number;
  /** Whether to request the server's list of bets or withdrawals again after the server has refused to send it. */
  retriesAfterRefusal?: (timeLeft: number) => boolean;
}

/**
 * Requests the server's list of bets or withdrawals until it shows what became of the given one, or until the time is
 * up. Returns what the last response showed.
 */
function* searchList<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  {
    getTimeLeft,
    longestPause = LONGEST_PAUSE_MS,
    retriesAfterRefusal = (timeLeft) => timeLeft > 0,
  }: SearchOptions,
): Generator<unknown, ListSearch<Content, Entry> | undefined> {
  for (let attempts = 0; ; attempts++) {
    const timeLeft = getTimeLeft();
    try {
      const search = yield* call(findInList<Content, Entry>, kind, order);
      if (search.own || search.isOver || timeLeft <= 0) return search;
    } catch (error) {
      // A refusal by the server ends the search, unless `retriesAfterRefusal` returns true. After other errors, such as
      // a lost connection, the request is always repeated, even when the time is up.
      if (isRepeatUseless(error) && !retriesAfterRefusal(timeLeft)) return undefined;
    }
    const maxInterval = timeLeft > 0 ? Math.min(timeLeft, longestPause) : LONGEST_PAUSE_MS;
    yield call(pauseBeforeRetry, attempts, { minInterval: FIRST_PAUSE_MS, maxInterval, randomize: false });
  }
}

/**
 * Searches the server's list of bets, cash-outs or withdrawals for about a minute to find out what became of one, while
 * the user waits for the result. If the kind of order sets `needsList`, the search continues after that minute until
 * the list has loaded once more.
 */
export function* findWhileUserWaits<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
): Generator<unknown, FoundResult<Entry>> {
  const getTimeLeft = () => LONGEST_WORK_MS - getSendingAge(kind, order);
  const { search } = yield* race({
    search: call(searchList<Content, Entry>, kind, order, {
      getTimeLeft,
      longestPause: LONGEST_PAUSE_WHILE_USER_WAITS_MS,
      retriesAfterRefusal: () => kind.needsList,
    }),
    timeout: call(function* () {
      yield delay(Math.max(getTimeLeft(), ONE_REQUEST_MS));
      // Wait longer if the device has slept during the search, because it may have sent the request only after it woke
      // up.
      for (let left = getTimeLeft(); left > 0; left = getTimeLeft()) yield delay(left);
      if (getSendingAge(kind, order) >= LATEST_ARRIVAL_MS) yield delay(ONE_REQUEST_MS);
      if (kind.needsList) yield take(() => false);
    }),
  });
  return toResult(kind, order, search) ?? { orderStatus: 'unknown' };
}

/**
 * Finds out what became of a bet or other order after its user was told a result that may be wrong. Returns undefined
 * if the server's list will never show more.
 */
export function* findInBackground<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
): Generator<unknown, FoundResult<Entry> | undefined> {
  yield call(pauseBeforeRetry, 0, { minInterval: FIRST_PAUSE_MS, randomize: false });
  // Read the stored bet or other order each time, because its response may arrive during the search.
  const getTold = () => (readOrder(kind, order) ?? order).told;
  const getTimeLeft = () => {
    const told = getTold();
    // After an error response, keep searching for a while, because the server may still carry out the request. For
    // example, the browser may have sent the request twice, and the server has refused only the second copy.
    return told && getMeaning(told.as).hasResponse
      ? LONGEST_WORK_MS - getAge(told.at)
      : LATEST_ARRIVAL_MS - getSendingAge(kind, order);
  };
  let search = yield* searchList(kind, order, {
    getTimeLeft,
    retriesAfterRefusal: (timeLeft) => timeLeft > 0 || getSendingAge(kind, order) < LATEST_ARRIVAL_MS,
  });
  if (search && !search.own && !search.isOver) {
    // Devices may send a delayed request when they wake up, and the server's list shows the result a moment later.
    yield delay(LIST_LAG_MS);
    search = yield* searchList(kind, order, { getTimeLeft: () => 0 });
  }
  const hasFailed = getTold()?.as === 'failed' && search?.isMissing;
  return hasFailed ? { orderStatus: 'refused' } : toResult(kind, order, search);
}
