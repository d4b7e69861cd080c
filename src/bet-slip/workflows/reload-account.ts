import { call, put, race, take } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { GET_BASKET_POLLING_INTERVAL } from '../vocabulary/limits';

/** Gets the balance from the server, however long that takes: a stake that is shown as paid may not have been. */
export function* reloadAccount() {
  const { getDefaultAccount, getDefaultAccountSuccess, getDefaultAccountError } = accountProviderActions;
  for (let failures = 0; ; failures++) {
    yield put(getDefaultAccount());
    const { isLoaded }: { isLoaded?: object } = yield race({
      isLoaded: take(getDefaultAccountSuccess),
      hasFailed: take(getDefaultAccountError),
    });
    if (isLoaded) return;
    yield call(pauseBeforeRetry, failures, { maxInterval: GET_BASKET_POLLING_INTERVAL });
  }
}
