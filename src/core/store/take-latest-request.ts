import type { UnknownAction } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { type ActionPattern, call, cancel, fork, select, take } from '@/core/store/effects';
import { isEqual } from '@/core/utils/is-equal';
import { getWokeAt } from '@/platform/sleep';
import type { RootState } from './root-state';

/**
 * A request without a response counts as lost after this time. The HTTP client's own timeout is shorter, but its timer stops
 * while the device sleeps.
 */
export const REQUEST_LOST_MS = 45_000;

/** Whoever asks for the same again so late does it by a timer, and not because two parts of a page need it. */
const SHORTEST_INTERVAL = 1000;

interface SentRequest {
  content: unknown[];
  sentAt: number;
  task?: Task;
  wokeAt: number;
  /** A timer has asked for the same meanwhile. */
  isDue: boolean;
}

const watchRequests =
  ({ keepsOthers, isPoll = false }: { keepsOthers: boolean; isPoll?: boolean }) =>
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
        const waited = same ? Date.now() - same.sentAt : REQUEST_LOST_MS;
        if (same && waited < REQUEST_LOST_MS && !(isPoll && same.wokeAt !== getWokeAt())) {
          same.isDue = isPoll && waited >= SHORTEST_INTERVAL;
          continue;
        }

        for (const request of awaited) {
          if (request.task && (!keepsOthers || request === same)) yield cancel(request.task);
        }
        const request: SentRequest = { content, sentAt: 0, wokeAt: 0, isDue: false };
        request.task = yield* fork(function* () {
          do {
            Object.assign(request, { sentAt: Date.now(), wokeAt: getWokeAt(), isDue: false });
            yield call(worker, action);
          } while (request.isDue);
        });
        awaited.push(request);
      }
    });

/**
 * `takeLatest` for requests that timers repeat. The same request isn't sent again while it waits for its answer: a
 * server slower than the timer would otherwise never get one through. Another payload replaces it, and so does
 * another value of `selectContext`, such as the language of the answer. Callbacks in the payload count too, so
 * whoever repeats a request passes the same ones.
 */
export const takeLatestRequest = watchRequests({ keepsOthers: false });

/** `takeEvery` by the same rule: different requests wait side by side, the same one isn't sent twice. */
export const takeEveryRequest = watchRequests({ keepsOthers: true });

/**
 * The same for reads that keep odds current. One that a timer has asked for in vain goes out again as soon as its answer
 * is there: on a server slower than the timer, waiting for its next tick would double the age of the odds. One that was
 * sent before the device slept counts as lost.
 */
export const takeLatestPoll = watchRequests({ keepsOthers: false, isPoll: true });

/** `takeEveryRequest` for such reads. */
export const takeEveryPoll = watchRequests({ keepsOthers: true, isPoll: true });
