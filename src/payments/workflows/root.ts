import { fork } from 'redux-saga/effects';
import { untilLogOut } from '@/account/provider/until-log-out';
import { watchCatalogue } from './catalogue';
import { watchDeposit } from './deposit';
import { watchHistories } from './histories';
import { watchWithdrawal } from './withdrawal';
import { watchWithdrawalCode } from './withdrawal-code';

export const BalanceProviderSaga = untilLogOut(function* () {
  yield fork(watchCatalogue);
  yield fork(watchHistories);
  yield fork(watchDeposit);
  yield fork(watchWithdrawalCode);
  yield fork(watchWithdrawal);
});
