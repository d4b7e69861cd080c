import type { ActionCreatorWithPayload, UnknownAction } from '@reduxjs/toolkit';
import { type ErrorPayload, isInputRefused } from '@/api/errors';
import { selectAccessToken, selectRefreshToken } from '@/core/storage';
import type { RootState } from '@/core/store';
import { pauseBeforeRetry } from '@/core/store/app-return';
import { put, select, takeLatest } from '@/core/store/effects';
import { selectAccountUser, selectIsAccountLoading, selectUserLoading } from '../selectors';
import { accountProviderActions as actions } from '../slice';

/**
 * The pauses before a failed request for the profile or the account is repeated. They are short, because the user sees
 * placeholders until then.
 */
const RETRY_PAUSES_MS = { minInterval: 1000, maxInterval: 10_000 };

/**
 * If the server has refused the same access token twice (status 401 or 403), wait longer before the profile or the
 * account is requested again, because the server will probably refuse this token again. After the first refusal, the
 * pause is short, because some servers accept a new token only after a moment. When the app receives a new token, it
 * requests both immediately.
 */
const RETRY_PAUSES_AFTER_REFUSAL_MS = { minInterval: 25_000, maxInterval: 25_000 };

/** False for the page of a firewall with status 403, because the betting server hasn't seen the token. */
const isRefusal = (error: ErrorPayload) =>
  error.response?.status === 401 || (error.response?.status === 403 && isInputRefused(error));

interface RepeatedRequest {
  request: () => UnknownAction;
  succeeded: string;
  failed: ActionCreatorWithPayload<ErrorPayload>;
  isRunning: (state: RootState) => boolean;
  isNeeded: (state: RootState) => boolean;
}

const user: RepeatedRequest = {
  request: () => actions.getUser({}),
  succeeded: actions.getUserSuccess.type,
  failed: actions.getUserError,
  isRunning: selectUserLoading,
  // Repeat a failed request for the user's profile only if the app has no profile yet. Otherwise, the old one stays
  // visible.
  isNeeded: (state) => !!selectRefreshToken(state) && !selectAccountUser(state),
};

const account: RepeatedRequest = {
  request: () => actions.getDefaultAccount(),
  succeeded: actions.getDefaultAccountSuccess.type,
  failed: actions.getDefaultAccountError,
  isRunning: selectIsAccountLoading,
  // Repeat a failed request for the balance as long as the user is logged in, because the stored balance may be
  // outdated.
  isNeeded: (state) => !!selectRefreshToken(state),
};

const retry = ({ request, succeeded, failed, isRunning, isNeeded }: RepeatedRequest) => {
  let failures = 0;
  let refusedToken: string | undefined;
  return takeLatest([succeeded, failed.type], function* (outcome: UnknownAction) {
    if (!failed.match(outcome)) {
      failures = 0;
      refusedToken = undefined;
      return;
    }
    if (!(yield* select(isNeeded))) return;
    const isRefused = isRefusal(outcome.payload);
    const token = yield* select(selectAccessToken);
    yield* pauseBeforeRetry(
      failures,
      isRefused && token === refusedToken ? RETRY_PAUSES_AFTER_REFUSAL_MS : RETRY_PAUSES_MS,
    );
    failures += 1;
    if (isRefused) refusedToken = token;
    // Another part of the app may have sent the same request while this workflow was waiting.
    if (!(yield* select(isRunning))) yield put(request());
  });
};

/** Repeats failed requests for the user's profile and account until they succeed, as long as the user is signed in. */
export function* watchFailedRequests() {
  yield retry(user);
  yield retry(account);
}
