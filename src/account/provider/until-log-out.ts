import type { Saga } from 'redux-saga';
import { cancel, fork, take } from '@/core/store/effects';
import { accountProviderActions } from './slice';

/**
 * Starts the workflow anew at each log-out. What was on its way for the user who leaves is dropped: it would
 * otherwise arrive in the hands of the next.
 */
export const untilLogOut = (workflow: Saga) =>
  function* () {
    while (true) {
      const running = yield* fork(workflow);
      yield take(accountProviderActions.resetUser);
      yield cancel(running);
    }
  };
