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

/** A withdrawal without an answer stays: he hears what became of it when he returns. */
const forgetUser = () => {
  // The next one has signed in already, in another tab: what is kept may be his.
  if (!getEncryptedStore().getString('refreshToken')) forgetLastCode();
};

export function* BalanceProviderSaga() {
  yield takeEvery(accountProviderActions.resetUser, forgetUser);
  yield* servePayments();
}
