import type { Saga } from 'redux-saga';
import { cancel, fork, take } from '@/core/store/effects';
import { accountProviderActions } from './slice';

/**
 * Cancels the workflow at each log-out and starts it again. Otherwise, responses for one user could reach the next one.
 */
export const untilLogOut = (workflow: Saga) =>
  function* () {
    while (true) {
      const running = yield* fork(workflow);
      yield take(accountProviderActions.resetUser);
      yield cancel(running);
    }
  };
