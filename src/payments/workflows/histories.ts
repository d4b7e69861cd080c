import type { AxiosResponse } from 'axios';
import { call, put, takeLatest } from 'redux-saga/effects';
import { ApiManager, PaymentsApi, WithdrawalsApi } from '@/api';
import { getErrorOrUnknown, isFinalRefusal } from '@/api/errors';
import type { ItemList } from '@/api/models/lists';
import type { PaymentTransaction } from '@/api/models/payments';
import { untilAnswered } from '@/core/store/until-answered';
import { withdrawable } from '@/core/store/withdrawable';
import { balanceProviderActions as actions } from '../state/slice';
import type { PaymentsQuery, WithdrawalsQuery } from '../state/state';

const getPayments = (query: PaymentsQuery) =>
  withdrawable((signal) => ApiManager.getApi(PaymentsApi).getPayments(query, { signal }));
export const getWithdrawals = (query: WithdrawalsQuery) =>
  withdrawable((signal) => ApiManager.getApi(WithdrawalsApi).getWithdrawals(query, { signal }));

type Answer = AxiosResponse<ItemList<PaymentTransaction>>;

function* fetchPaymentsSaga({ payload }: ReturnType<typeof actions.fetchPayments>) {
  try {
    const { data }: Answer = yield call(getPayments, payload);
    yield put(actions.fetchPaymentsSuccess(data));
    return true;
  } catch (error) {
    const failure = getErrorOrUnknown(error);
    yield put(actions.fetchPaymentsError(failure));
    return isFinalRefusal(failure);
  }
}

function* fetchWithdrawalsSaga({ payload }: ReturnType<typeof actions.fetchWithdrawals>) {
  try {
    const { data }: Answer = yield call(getWithdrawals, payload);
    yield put(actions.fetchWithdrawalsSuccess(data));
    return true;
  } catch (error) {
    const failure = getErrorOrUnknown(error);
    yield put(actions.fetchWithdrawalsError(failure));
    return isFinalRefusal(failure);
  }
}

export function* watchHistories() {
  yield takeLatest(actions.fetchPayments, untilAnswered(fetchPaymentsSaga));
  yield takeLatest(actions.fetchWithdrawals, untilAnswered(fetchWithdrawalsSaga));
}
