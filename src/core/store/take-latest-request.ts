import type { UnknownAction } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { type ActionPattern, call, cancel, fork, select, take } from '@/core/store/effects';
import { isEqual } from '@/core/utils/is-equal';
import { getReturnedAt } from '@/platform/app-return';
import type { RootState } from './root-state';

/**
 * A request without a response counts as lost after this time. The HTTP client has a timeout of its own, but its timer
 * stops while the device sleeps.
 */
export const REQUEST_LOST_MS = 60_000;
/** If the server hasn't responded to a press of a button for this long, another press sends a new request. */
const WRITE_LOST_MS = 30_000;

/**
 * The shortest interval of a timer that repeats a request. If an equal request follows sooner, another component needs
 * the same data, and both share one response.
 */
const MIN_TIMER_INTERVAL_MS = 1000;

interface SentRequest {
  content: unknown[];
  sentAt: number;
  task?: Task;
  returnedAt: number;
  /**
   * True if a timer has requested the same data since this request was sent. The request is then repeated after its
   * response.
   */
  isDue: boolean;
}

interface Options {
  isParallel: boolean;
  isPoll?: boolean;
  lostAfterMs?: number;
}

const watchRequests =
  ({ isParallel, isPoll = false, lostAfterMs = REQUEST_LOST_MS }: Options) =>
  <Action extends UnknownAction & { payload?: unknown }>(
    pattern: ActionPattern<Action>,
    worker: (action: Action) => Generator,
    selectContext?: (state: RootState) => unknown,
  ) =>
    fork(function* () {
      let awaited: SentRequest[] = [];
      while (true) {
        const action = yield* take(pattern);
        const context: unknown = selectContext && (yield* select(selectContext));
        const content = [action.payload, context];
        const isSame = (request: SentRequest) => isEqual(request.content, content);

        awaited = awaited.filter(({ task }) => task?.isRunning());
        const same = awaited.find(isSame);
        const waited = same ? Date.now() - same.sentAt : lostAfterMs;
        if (same && waited < lostAfterMs && !(isPoll && same.returnedAt !== getReturnedAt())) {
          same.isDue = isPoll && waited >= MIN_TIMER_INTERVAL_MS;
          continue;
        }

        for (const request of awaited) {
          if (request.task && (!isParallel || request === same)) yield cancel(request.task);
        }
        const request: SentRequest = { content, sentAt: 0, returnedAt: 0, isDue: false };
        request.task = yield* fork(function* () {
          do {
            Object.assign(request, { sentAt: Date.now(), returnedAt: getReturnedAt(), isDue: false });
            yield call(worker, action);
          } while (request.isDue);
        });
        awaited.push(request);
      }
    });

/**
 * Like `takeLatest`, for requests that timers repeat. An equal request isn't sent again while the first one waits for
 * its response, because a server that is slower than the timer would never get to respond. A request with another
 * payload cancels the first one, and so does a changed value of `selectContext`, such as the language. Callbacks in the
 * payload are compared, too, so always pass the same functions.
 */
export const takeLatestRequest = watchRequests({ isParallel: false });

/**
 * For data that the user sends by pressing a button. Ignores another press with the same data until the server has
 * responded or the request counts as lost.
 */
export const takeLatestWrite = watchRequests({ isParallel: false, lostAfterMs: WRITE_LOST_MS });

/** For requests that timers repeat. Unlike `takeLatestRequest`, runs different requests in parallel. */
export const takeEveryRequest = watchRequests({ isParallel: true });

/**
 * For requests that keep odds current. If the timer fires while a request is waiting, the next request follows right
 * after the response. Waiting for the next tick would double the age of the odds. Requests that were sent before the
 * device slept count as lost.
 */
export const takeLatestPoll = watchRequests({ isParallel: false, isPoll: true });

/** For requests that keep odds current. Unlike `takeLatestPoll`, runs different requests in parallel. */
export const takeEveryPoll = watchRequests({ isParallel: true, isPoll: true });
