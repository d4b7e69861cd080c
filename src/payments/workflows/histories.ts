import type { AxiosRequestConfig } from 'axios';
import { ApiManager, PaymentsApi, WithdrawalsApi } from '@/api';
import { getErrorOrUnknown, isRepeatUseless } from '@/api/errors';
import { cancellable } from '@/core/store/cancellable';
import { call, put, takeLatest } from '@/core/store/effects';
import { withRepeatedReads } from '@/core/store/repeated-reads';
import { untilAnswered } from '@/core/store/until-answered';
import { balanceProviderActions as actions } from '../state/slice';
import type { PaymentsQuery, WithdrawalsQuery } from '../state/state';

const getPayments = (query: PaymentsQuery) =>
  cancellable((signal) => ApiManager.getApi(PaymentsApi).getPayments(query, { signal }));
export const getWithdrawals = (query: WithdrawalsQuery, options?: AxiosRequestConfig) =>
  cancellable((signal) => ApiManager.getApi(WithdrawalsApi).getWithdrawals(query, { ...options, signal }));

function* fetchPaymentsSaga({ payload }: ReturnType<typeof actions.fetchPayments>) {
  try {
    const { data } = yield* call(getPayments, payload);
    yield put(actions.fetchPaymentsSuccess(data));
    return true;
  } catch (error) {
    yield put(actions.fetchPaymentsError(getErrorOrUnknown(error)));
    return isRepeatUseless(error);
  }
}

function* fetchWithdrawalsSaga({ payload }: ReturnType<typeof actions.fetchWithdrawals>) {
  try {
    const { data } = yield* call(getWithdrawals, payload);
    yield put(actions.fetchWithdrawalsSuccess(data));
    return true;
  } catch (error) {
    yield put(actions.fetchWithdrawalsError(getErrorOrUnknown(error)));
    return isRepeatUseless(error);
  }
}

export function* watchHistories() {
  yield takeLatest(actions.fetchPayments, withRepeatedReads(untilAnswered(fetchPaymentsSaga)));
  yield takeLatest(actions.fetchWithdrawals, withRepeatedReads(untilAnswered(fetchWithdrawalsSaga)));
}
