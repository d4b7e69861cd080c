import type { UnknownAction } from '@reduxjs/toolkit';
import type { AxiosResponse } from 'axios';
import { call, put, select, take } from 'redux-saga/effects';
import { ApiManager, VerificationProvider, VerificationsApi, VerificationType } from '@/api';
import { type ErrorPayload, getFirstError } from '@/api/errors';
import type { Verification } from '@/api/models/account';
import type { NewWithdrawal } from '@/api/models/payments';
import type { RootState } from '@/core/store';
import { takeLatestRequest } from '@/core/store/take-latest-request';
import { getWithdrawErrorTitle, selectCreatedWithdrawal } from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { EBalanceWithdrawModalWindowType } from '../state/vocabulary';
import { keepAnswer } from './keep-answer';
import { selectNewWithdrawal } from './withdrawal-record';

const { SMS, ERROR } = EBalanceWithdrawModalWindowType;

const TOO_MANY_REQUESTS = 429;

const requestCode = (newWithdrawal: NewWithdrawal) =>
  ApiManager.getApi(VerificationsApi).createVerificationRequest({
    newVerification: {
      requestBody: JSON.stringify(newWithdrawal),
      type: VerificationType.Withdrawal,
      provider: VerificationProvider.SmsCode,
    },
  });

const selectIsWithdrawalUnclear = (state: RootState) => selectCreatedWithdrawal(state).codeFate === 'lost';

/** A new code could send the same money again: whether the last withdrawal was made must be known before. */
function* isLastOneMade() {
  const isUnclear: boolean = yield select(selectIsWithdrawalUnclear);
  if (!isUnclear) return false;
  const end: UnknownAction = yield take([actions.createWithdrawalSuccess, actions.allowCodeAgain]);
  return actions.createWithdrawalSuccess.match(end);
}

function* fetchVerificationIdentifierSaga() {
  try {
    const isMade: boolean = yield call(isLastOneMade);
    if (isMade) return;
    const newWithdrawal: NewWithdrawal | undefined = yield select(selectNewWithdrawal);
    if (!newWithdrawal) throw new Error('There is no method or no account for a withdrawal');
    const { data }: AxiosResponse<Verification> = yield call(requestCode, newWithdrawal);
    yield put(actions.fetchVerificationIdentifierSuccess(data));
    yield put(actions.changeWithdrawModal({ modalType: SMS }));
  } catch (error) {
    const failure = keepAnswer(error);
    // Asked too early: the code before this one still counts.
    const modalType = failure.response?.status === TOO_MANY_REQUESTS ? SMS : ERROR;
    yield put(actions.changeWithdrawModal({ modalType }));
    yield put(actions.fetchVerificationIdentifierError(failure));
  }
}

/** Puts a text in the place of a refusal to send the code. */
export function* withdrawVerificationIdentifierErrorSaga(error: unknown) {
  const code = getFirstError(error)?.code;
  if (!code) return;
  const payload: ErrorPayload = { title: getWithdrawErrorTitle(code), code, reasons: [], message: '' };
  yield put(actions.fetchVerificationIdentifierError(payload));
}

export function* watchWithdrawalCode() {
  yield takeLatestRequest(
    actions.fetchVerificationIdentifier,
    fetchVerificationIdentifierSaga,
    selectNewWithdrawal,
  );
}
