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
 * After a log-out, deletes the id of the last SMS code for confirming a withdrawal. Withdrawals without a response stay
 * stored, so that the app can report their results later.
 */
const forgetUser = () => {
  // If a refresh token is stored after the log-out, another browser tab has already logged in a new user. Keep the id
  // of the last SMS code then, because it may belong to this user.
  if (!getEncryptedStore().getString('refreshToken')) forgetLastCode();
};

export function* BalanceProviderSaga() {
  yield takeEvery(accountProviderActions.resetUser, forgetUser);
  yield* servePayments();
}
