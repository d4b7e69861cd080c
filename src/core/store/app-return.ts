import { createAction } from '@reduxjs/toolkit';
import { getRetryInterval, type RetryOptions } from '@/core/retry';
import { call, delay, race, take } from '@/core/store/effects';
import { untilAppVisible } from '@/platform/app-visibility';

/**
 * Sent when the connection is back or the user has returned to the app. Requests that failed before may succeed now.
 */
export const retryNow = createAction('app/retryNow');

/** Sent when the device wakes up, or when the user returns to the app after at least five seconds. */
export const appResumed = createAction('app/appResumed');

/**
 * Waits before visible data is requested again. If the app is hidden at the end of this time, also waits until it is
 * visible.
 */
export function* delayUntilVisible(time: number) {
  yield delay(time);
  yield call(untilAppVisible);
}

/**
 * Waits before a workflow repeats a failed request. Stops waiting when the connection is back or the user returns to
 * the app.
 */
export function* pauseBeforeRetry(failures: number, options?: RetryOptions) {
  yield race([delay(getRetryInterval(failures, options)), take(retryNow)]);
}
