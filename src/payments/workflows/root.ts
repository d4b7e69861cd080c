import { fork, takeEvery } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import { untilLogOut } from '@/account/provider/until-log-out';
import { watchCatalogue } from './catalogue';
import { watchDeposit } from './deposit';
import { watchHistories } from './histories';
import { forgetAllAwaited } from './lost-answer';
import { forgetCodes } from './sent-codes';
import { watchWithdrawal } from './withdrawal';
import { watchWithdrawalCode } from './withdrawal-code';

const servePayments = untilLogOut(function* () {
  yield fork(watchCatalogue);
  yield fork(watchHistories);
  yield fork(watchDeposit);
  yield fork(watchWithdrawalCode);
  yield fork(watchWithdrawal);
});

const forgetUser = () => {
  forgetCodes();
  forgetAllAwaited();
};

export function* BalanceProviderSaga() {
  yield takeEvery(accountProviderActions.resetUser, forgetUser);
  yield* servePayments();
}
