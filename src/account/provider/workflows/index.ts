import { all, call } from '@/core/store/effects';
import { untilLogOut } from '../until-log-out';
import { watchForms } from './forms';
import { watchGameTokens } from './game-tokens';
import { watchMoney } from './money';
import { watchFailedRequests } from './retry-requests';
import { watchUser } from './user';

export { getAccountId } from './get-account-id';

export const accountProviderSaga = untilLogOut(function* () {
  yield all([
    call(watchUser),
    call(watchMoney),
    call(watchGameTokens),
    call(watchForms),
    call(watchFailedRequests),
  ]);
});
