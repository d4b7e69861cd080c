import { delay, put, race, take } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import { getRetryInterval } from '@/core/retry';
import { GET_BASKET_POLLING_INTERVAL } from '../vocabulary/limits';

/** The user waits for these, so that they are asked for as often as the basket. */
export const waitForNextTry = (failures: number) =>
  delay(getRetryInterval(failures, { maxInterval: GET_BASKET_POLLING_INTERVAL }));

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
    yield waitForNextTry(failures);
  }
}
