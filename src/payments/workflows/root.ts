import { accountProviderActions } from '@/account/provider/slice';
import { untilLogOut } from '@/account/provider/until-log-out';
import { fork, takeEvery } from '@/core/store/effects';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { watchCatalogue } from './catalogue';
import { watchDeposit } from './deposit';
import { watchHistories } from './histories';
import { forgetLastCode } from './sent-codes';
import { watchWithdrawal } from './withdrawal';
import { watchWithdrawalCode } from './withdrawal-code';

const servePayments = untilLogOut(function* () {
  yield fork(watchCatalogue);
  yield fork(watchHistories);
  yield fork(watchDeposit);
  yield fork(watchWithdrawalCode);
  yield fork(watchWithdrawal);
});

/**
 * Deletes the id of the last SMS code after a log-out. Withdrawals without a response stay stored, so that the user
 * learns their results later.
 */
const forgetUser = () => {
  // Keep the stored SMS code if another tab has logged in a new user, because the code may be theirs.
  if (!getEncryptedStore().getString('refreshToken')) forgetLastCode();
};

export function* BalanceProviderSaga() {
  yield takeEvery(accountProviderActions.resetUser, forgetUser);
  yield* servePayments();
}
