import type { ActionCreatorWithPayload, UnknownAction } from '@reduxjs/toolkit';
import type { ErrorPayload } from '@/api/errors';
import { selectRefreshToken } from '@/core/storage';
import type { RootState } from '@/core/store';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { put, select, takeLatest } from '@/core/store/effects';
import { selectAccountUser, selectIsAccountLoading, selectUserLoading } from '../selectors';
import { accountProviderActions as actions } from '../slice';

/** The user looks at placeholders meanwhile. */
const PAUSES = { minInterval: 1000, maxInterval: 10_000 };

/** A new token may help, and comes with a question of its own. The same one again hardly will, but servers recover. */
const PAUSES_AFTER_REFUSAL = { minInterval: 25_000, maxInterval: 25_000 };

const isRefusal = ({ response }: ErrorPayload) => response?.status === 401 || response?.status === 403;

interface Question {
  ask: () => UnknownAction;
  answered: string;
  failed: ActionCreatorWithPayload<ErrorPayload>;
  isOpen: (state: RootState) => boolean;
  isDue: (state: RootState) => boolean;
}

const user: Question = {
  ask: () => actions.getUser({}),
  answered: actions.getUserSuccess.type,
  failed: actions.getUserError,
  isOpen: selectUserLoading,
  // One that is known already stays in sight.
  isDue: (state) => !!selectRefreshToken(state) && !selectAccountUser(state),
};

const account: Question = {
  ask: () => actions.getDefaultAccount(),
  answered: actions.getDefaultAccountSuccess.type,
  failed: actions.getDefaultAccountError,
  isOpen: selectIsAccountLoading,
  // Even if there is one: it was asked for because money has moved.
  isDue: (state) => !!selectRefreshToken(state),
};

const askAgain = ({ ask, answered, failed, isOpen, isDue }: Question) => {
  let failures = 0;
  return takeLatest([answered, failed.type], function* (outcome: UnknownAction) {
    if (!failed.match(outcome)) {
      failures = 0;
      return;
    }
    if (!(yield* select(isDue))) return;
    yield* pauseBeforeRetry(failures, isRefusal(outcome.payload) ? PAUSES_AFTER_REFUSAL : PAUSES);
    failures += 1;
    // Somebody else may have asked meanwhile, and still waits.
    if (!(yield* select(isOpen))) yield put(ask());
  });
};

/** While somebody is signed in, a user or an account that didn't come is asked for until it does. */
export function* watchFailures() {
  yield askAgain(user);
  yield askAgain(account);
}
