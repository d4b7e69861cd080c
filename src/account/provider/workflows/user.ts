import type { AxiosResponse } from 'axios';
import { getErrorOrUnknown } from '@/api/errors';
import { call, put, select, spawn, takeLatest } from '@/core/store/effects';
import { withdrawable } from '@/core/store/withdrawable';
import { EAuthPagesAndModal } from '../../vocabulary';
import { deleteCurrentClient, getCurrentClient } from '../profile-requests';
import { selectAccountUser, selectIsAccountLoading } from '../selectors';
import { accountProviderActions as actions } from '../slice';

/** An answer that should hold something, or nothing, and doesn't. */
const createStatusError = ({ status, data }: AxiosResponse<unknown>) => ({
  code: String(status),
  title: typeof data === 'string' ? data : '',
  reasons: [],
  message: '',
});

/** Outlives the workflow that starts it, which ends with the old user. The new one is asked for from the beginning. */
function* changeUser() {
  yield put(actions.resetUser());
  yield put(actions.getUser({}));
}

function* getUserSaga() {
  try {
    const answer = yield* call(withdrawable, (signal: AbortSignal) => getCurrentClient({}, { signal }));
    if (!answer.data) {
      yield put(actions.getUserError(createStatusError(answer)));
      return;
    }
    const known = yield* select(selectAccountUser);
    // An id that can't be read is no other user's.
    const user = { ...answer.data, id: answer.data.id || known?.id || '' };
    if (known && known.id !== user.id) {
      yield spawn(changeUser);
      return;
    }
    yield put(actions.setTypeAuthModal(null));
    yield put(actions.getUserSuccess({ user }));
    // With new tokens both were asked for at once. To ask again would only make a slow server's answer later.
    if (!(yield* select(selectIsAccountLoading))) yield put(actions.getDefaultAccount());
  } catch (error) {
    yield put(actions.getUserError(getErrorOrUnknown(error)));
  }
}

function* getUserAfterSuccessSignUpSaga() {
  yield put(actions.getUser({ type: EAuthPagesAndModal.FastSignUp }));
}

function* deleteAccount() {
  try {
    const answer = yield* call(deleteCurrentClient);
    yield put(
      answer.status === 204
        ? actions.deleteAccountSuccess()
        : actions.deleteAccountError(createStatusError(answer)),
    );
  } catch (error) {
    yield put(actions.deleteAccountError(getErrorOrUnknown(error)));
  }
}

export function* watchUser() {
  // Not by content: the request after a token refresh equals the one that left with the old token.
  yield takeLatest(actions.getUser, getUserSaga);
  yield takeLatest(actions.getUserAfterSuccessSignUp, getUserAfterSuccessSignUpSaga);
  yield takeLatest(actions.deleteAccount, deleteAccount);
}
