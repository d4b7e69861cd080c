import type { UnknownAction } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { type ActionPattern, call, cancel, fork, select, take } from '@/core/store/effects';
import { isEqual } from '@/core/utils/is-equal';
import { getReturnedAt } from '@/platform/app-return';
import type { RootState } from './root-state';

/**
 * If a request has had no response for this time, an equal request is sent instead of waiting any longer. The timeout
 * of the HTTP client isn't enough, because its timer stops while the device sleeps.
 */
export const REQUEST_LOST_MS = 60_000;
/** If the server hasn't responded to a press of a button for this long, another press sends a new request. */
const WRITE_LOST_MS = 30_000;

/**
 * Timers repeat requests at longer intervals than this. If an equal request follows sooner, another component needs the
 * same data, and both share one response.
 */
const MIN_TIMER_INTERVAL_MS = 1000;

interface SentRequest {
  content: unknown[];
  sentAt: number;
  task?: Task;
  returnedAt: number;
  /**
   * True if a timer has requested the same data again before the response arrived. The request is then repeated right
   * after the response.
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
 * Like `takeLatest`, for requests that timers repeat. If the payload and the value of `selectContext` (such as the
 * language) are the same as before, the running request continues, so that slow servers have time to respond. Always
 * pass the same functions in a payload, because they are compared too.
 */
export const takeLatestRequest = watchRequests({ isParallel: false });

/**
 * For data that the user sends by pressing a button. Ignores another press with the same data until the server has
 * responded or 30 seconds have passed.
 */
export const takeLatestWrite = watchRequests({ isParallel: false, lostAfterMs: WRITE_LOST_MS });

/**
 * For requests that timers repeat. Sends no second request while one with the same payload is running. Requests with
 * different payloads can run at the same time.
 */
export const takeEveryRequest = watchRequests({ isParallel: true });

/**
 * For requests that a timer repeats to keep odds current. If the next request is due before the response has arrived,
 * it is sent right after the response. After the device has slept, a new request replaces the running one.
 */
export const takeLatestPoll = watchRequests({ isParallel: false, isPoll: true });

/**
 * For requests that a timer repeats to keep odds current. If an equal request is still running, the next one waits for
 * its response. Requests with different payloads can run at the same time.
 */
export const takeEveryPoll = watchRequests({ isParallel: true, isPoll: true });
