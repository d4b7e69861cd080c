import type { Saga } from 'redux-saga';
import { cancel, fork, take } from '@/core/store/effects';
import { accountProviderActions } from './slice';

/**
 * Restarts a workflow at each log-out. This cancels its running requests, so that no response for one user reaches the
 * next one.
 */
export const untilLogOut = (workflow: Saga) =>
  function* () {
    while (true) {
      const running = yield* fork(workflow);
      yield take(accountProviderActions.resetUser);
      yield cancel(running);
    }
  };
