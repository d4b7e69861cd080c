import { call, fork } from 'redux-saga/effects';
import { getAccountId } from '@/account/provider/workflows';
import { isRepeatUseless } from '@/api/errors';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { look } from './look';
import { type Fate, getAge, LATEST_ARRIVAL, LONGEST_WORK, type Order, type OrderKind } from './order';
import { forgetOldOrders, isOpen, readOrders } from './sent-orders';

/** In milliseconds, between two looks. The server may be done at any moment. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;
const LONGEST_PAUSE_WHILE_AWAITED = 5000;

export interface Finding<Entry> {
  fate: Fate;
  /** What of the server's list is the order. */
  own?: readonly Entry[];
}

interface Patience {
  /** The user can do nothing else meanwhile. */
  isAwaited?: boolean;
  /** He mustn't before the list was read. */
  needsList?: boolean;
  /** In milliseconds. */
  longest?: number;
}

/**
 * Looks until the server's list tells what became of an order. It is never sent again.
 */
export function* followOrder<Content extends object, Entry>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  { isAwaited, needsList = !isAwaited, longest = LATEST_ARRIVAL }: Patience = {},
): Generator<unknown, Finding<Entry>> {
  const { sentAt, told } = order;
  const longestPause = isAwaited ? LONGEST_PAUSE_WHILE_AWAITED : LONGEST_PAUSE;
  if (!isAwaited) yield call(pauseBeforeRetry, 0, { minInterval: FIRST_PAUSE });
  for (let looks = 0; ; looks++) {
    // The refused copy of an order may have overtaken it.
    const left = told?.as === 'refused' ? LONGEST_WORK - getAge(told.at) : longest - getAge(sentAt);
    try {
      const looking = look(kind, order);
      const { own, isMissing, isOver } = (yield looking) as Awaited<typeof looking>;
      if (own) return { fate: 'made', own };
      if (isOver) return { fate: 'missing' };
      if (left <= 0) return { fate: isMissing ? 'missing' : 'unknown' };
    } catch (error) {
      // Without a connection there is no list either. A question that the server refuses it always will.
      if (!needsList && isRepeatUseless(error)) return { fate: 'unknown' };
    }
    const maxInterval = left > 0 ? Math.max(Math.min(left, longestPause), FIRST_PAUSE) : LONGEST_PAUSE;
    yield call(pauseBeforeRetry, looks, { minInterval: FIRST_PAUSE, maxInterval });
  }
}

/** Goes on with the orders during which the last run of the app ended. Later ones are their own tab's. */
export function* resumeOrders<Content extends object>(
  kind: { name: string },
  resume: (order: Order<Content>) => Generator,
) {
  let accountId: string | undefined;
  while (!accountId) accountId = yield call(getAccountId);
  forgetOldOrders(kind, accountId);
  for (const order of readOrders<Content>(kind, accountId).filter(isOpen)) yield fork(resume, order);
}
