import { call, delay, type Effect, fork, race, take } from 'redux-saga/effects';
import { getAccountId } from '@/account/provider/workflows';
import { isRepeatUseless } from '@/api/errors';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { hearAnswer, type Outcome } from './hear-answer';
import { judgeFailure } from './judge-failure';
import { look } from './look';
import { getAge, LATEST_ARRIVAL, LONGEST_WORK, type Order, type OrderKind } from './order';
import { forgetOldOrders, isOpen, readOrders } from './sent-orders';

/** In milliseconds, between two looks. The server may be done at any moment. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;
const LONGEST_PAUSE_OF_USER = 5000;
/** Time to look at least once, when the app was closed or asleep for longer than the user waits. */
const ONE_LOOK = 10_000;

/** Looks until the server's list tells what became of an order. It is never sent again. */
export function* followOrder<Content, Entry>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  { isAwaited = false } = {},
): Generator<unknown, Outcome<never, Entry>> {
  const { sentAt, told } = order;
  const longest = isAwaited ? LONGEST_WORK : LATEST_ARRIVAL;
  const longestPause = isAwaited ? LONGEST_PAUSE_OF_USER : LONGEST_PAUSE;
  if (!isAwaited) yield call(pauseBeforeRetry, 0, { minInterval: FIRST_PAUSE });
  for (let looks = 0; ; looks++) {
    // The refused copy of an order may have overtaken it.
    const left = told?.as === 'refused' ? LONGEST_WORK - getAge(told.at) : longest - getAge(sentAt);
    try {
      const looking = look(kind, order);
      const { own, isMissing, isOver } = (yield looking) as Awaited<typeof looking>;
      if (own) return { fate: 'made', own };
      if (isOver) return { fate: 'missing' };
      if (left <= 0 && !isAwaited) {
        // What a device sends as it wakes may be listed a moment later.
        yield delay(LONGEST_PAUSE_OF_USER);
        return yield* followOrder(kind, order, { isAwaited: true });
      }
      if (left <= 0) return { fate: isMissing && getAge(sentAt) >= LATEST_ARRIVAL ? 'missing' : 'unknown' };
    } catch (error) {
      // Without a connection there is no list either. A question that the server refuses it always will.
      const isPatient = isAwaited ? kind.needsList : left > 0;
      if (!isPatient && isRepeatUseless(error)) return { fate: 'unknown' };
    }
    const maxInterval = left > 0 ? Math.min(left, longestPause) : LONGEST_PAUSE;
    yield call(pauseBeforeRetry, looks, { minInterval: FIRST_PAUSE, maxInterval });
  }
}

/** The same while the user can do nothing else: not for longer than a minute, unless he mustn't order again. */
export function* findAwaited<Content, Entry>(kind: OrderKind<Content, Entry>, order: Order<Content>) {
  const { found = { fate: 'unknown' } } = (yield race({
    found: call(followOrder<Content, Entry>, kind, order, { isAwaited: true }),
    isOver: call(function* () {
      yield delay(Math.max(LONGEST_WORK - getAge(order.sentAt), ONE_LOOK));
      if (getAge(order.sentAt) >= LATEST_ARRIVAL) yield delay(ONE_LOOK);
      if (kind.needsList) yield take(() => false);
    }),
  })) as { found?: Outcome<never, Entry> };
  return found;
}

/**
 * What became of an order that has just left: by the server's answer or, when that is late or lost, by its list.
 * `tellLoss` says so meanwhile, and is given what the request threw.
 */
export function* awaitFate<Content, Entry, Answer>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  request: Promise<Answer>,
  tellLoss?: (reason: unknown) => Effect | Generator,
): Generator<unknown, Outcome<Answer, Entry>> {
  type Word = Outcome<Answer, Entry>;
  const isLost = ({ fate, reason }: Word) =>
    fate === 'unknown' && (kind.needsList || judgeFailure(reason) === 'unclear');
  const answer = hearAnswer(kind, order, request);
  const isSilent = kind.longestSilence ? delay(kind.longestSilence) : take(() => false);
  const { word } = (yield race({ word: answer, isSilent })) as { word?: Word };
  if (word && !isLost(word)) return word;
  const { late, found } = (yield race({
    late: call(function* () {
      yield tellLoss?.(word?.reason);
      const heard = (yield answer) as Word;
      if (!isLost(heard)) return heard;
      yield take(() => false);
    }),
    found: call(function* () {
      const found = yield* findAwaited(kind, order);
      // A server that hides its list may still answer.
      if (found.fate === 'unknown') yield race([answer, delay(LONGEST_WORK - getAge(order.sentAt))]);
      return found;
    }),
  })) as { late?: Word; found?: Word };
  return late ?? { reason: word?.reason, ...(found as Word) };
}

/** Goes on with the orders during which the last run of the app ended. Later ones are their own tab's. */
export function* resumeOrders<Content>(kind: { name: string }, resume: (order: Order<Content>) => Generator) {
  let accountId: string | undefined;
  while (!accountId) accountId = yield call(getAccountId);
  forgetOldOrders(kind, accountId);
  for (const order of readOrders<Content>(kind, accountId).filter(isOpen)) yield fork(resume, order);
}
