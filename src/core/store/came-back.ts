import { createAction } from '@reduxjs/toolkit';
import { getRetryInterval, type RetryOptions } from '@/core/retry';
import { call, delay, race, take } from '@/core/store/effects';
import { untilAppVisible } from '@/platform/app-visibility';

/** The connection was lost and is there again, or the user has come back to the app: what failed may succeed now. */
export const cameBack = createAction('app/cameBack');

/**
 * The device has slept, or the app was hidden, for some seconds at least. Comes at once: `cameBack` waits for the user's
 * next token.
 */
export const wokeUp = createAction('app/wokeUp');

/** A pause before something that is only there to be seen is asked for. */
export function* delayInSight(time: number) {
  yield delay(time);
  yield call(untilAppVisible);
}

/** The pause before a workflow asks again, `failures` tries having failed. Whoever comes back needn't wait for it. */
export function* pauseBeforeRetry(failures: number, options?: RetryOptions) {
  yield race([delay(getRetryInterval(failures, options)), take(cameBack)]);
}
