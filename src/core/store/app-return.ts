import { createAction } from '@reduxjs/toolkit';
import { getRetryInterval, type RetryOptions } from '@/core/retry';
import { call, delay, race, take } from '@/core/store/effects';
import { untilAppVisible } from '@/platform/app-visibility';

/** Sent when the connection or the user has returned. Requests that failed before may succeed now. */
export const retryNow = createAction('app/retryNow');

/**
 * Sent when the device wakes up or the user returns to the app after some seconds. If the user had left the app,
 * `retryNow` follows as soon as the token has been renewed.
 */
export const appResumed = createAction('app/appResumed');

/** Waits before the next request for visible data. While the app is hidden, the wait continues. */
export function* delayUntilVisible(time: number) {
  yield delay(time);
  yield call(untilAppVisible);
}

/** Waits before a workflow repeats a failed request. Ends at once when the connection or the user returns. */
export function* pauseBeforeRetry(failures: number, options?: RetryOptions) {
  yield race([delay(getRetryInterval(failures, options)), take(retryNow)]);
}
