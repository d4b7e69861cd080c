import type { UnknownAction } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { type ActionPattern, cancel, fork, select, take } from 'redux-saga/effects';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import type { RootState } from './root-state';

/**
 * After so many milliseconds an answer counts as lost. The client of the server gives up earlier, but its clock
 * stands still while the device sleeps.
 */
const LONGEST_WAIT = 30_000;

interface SentRequest {
  content: unknown[];
  sentAt: number;
  task: Task;
}

const watchRequests =
  ({ keepsOthers }: { keepsOthers: boolean }) =>
  <Action extends UnknownAction & { payload?: unknown }>(
    pattern: ActionPattern<Action>,
    worker: (action: Action) => Generator,
    selectContext?: (state: RootState) => unknown,
  ) =>
    fork(function* () {
      let awaited: SentRequest[] = [];
      while (true) {
        const action: Action = yield take(pattern);
        const context: unknown = selectContext && (yield select(selectContext));
        const content = [action.payload, context];
        const isSame = (request: SentRequest) =>
          isEqualDepth(request.content, content, Number.POSITIVE_INFINITY);

        awaited = awaited.filter(({ task }) => task.isRunning());
        const same = awaited.find(isSame);
        if (same && Date.now() - same.sentAt < LONGEST_WAIT) continue;

        for (const request of awaited) {
          if (!keepsOthers || request === same) yield cancel(request.task);
        }
        const task: Task = yield fork(worker, action);
        awaited.push({ content, sentAt: Date.now(), task });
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
