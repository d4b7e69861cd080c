import type { UnknownAction } from '@reduxjs/toolkit';
import type { AxiosResponse } from 'axios';
import { call, put, select, take } from 'redux-saga/effects';
import { selectAccountId } from '@/account/provider/selectors';
import { ApiManager, VerificationProvider, VerificationsApi, VerificationType } from '@/api';
import { type ErrorPayload, getFirstError } from '@/api/errors';
import type { Verification } from '@/api/models/account';
import type { NewWithdrawal } from '@/api/models/payments';
import { selectStorage, storageProviderActions } from '@/core/storage';
import type { RootState } from '@/core/store';
import { takeLatestRequest } from '@/core/store/take-latest-request';
import { jsonParse } from '@/core/utils/json';
import { getWithdrawErrorTitle, selectCreatedWithdrawal } from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { EBalanceWithdrawModalWindowType } from '../state/vocabulary';
import { keepAnswer } from './keep-answer';
import { selectNewWithdrawal } from './withdrawal-record';

const { SMS, ERROR } = EBalanceWithdrawModalWindowType;

const TOO_MANY_REQUESTS = 429;

const requestCode = (requestBody: string) =>
  ApiManager.getApi(VerificationsApi).createVerificationRequest({
    newVerification: {
      requestBody,
      type: VerificationType.Withdrawal,
      provider: VerificationProvider.SmsCode,
    },
  });

/** The codes that were sent, by the withdrawal that each confirms. */
type SentCodes = Map<string, string>;

/** Outlives the app: who reads the SMS elsewhere may come back to one that has started anew. */
const KEY = 'withdrawalCode';

interface KeptCode {
  id: string;
  accountId: string;
}

function* keepCode(id: string, { accountId }: NewWithdrawal) {
  const value: KeptCode = { id, accountId };
  yield put(storageProviderActions.setItem({ key: KEY, value }));
}

const selectKeptId = (state: RootState) => {
  const kept = jsonParse(selectStorage(state)[KEY] ?? '') as Partial<KeptCode> | undefined;
  return kept?.accountId === selectAccountId(state) ? kept?.id : undefined;
};

const selectIsWithdrawalUnclear = (state: RootState) => selectCreatedWithdrawal(state).codeFate === 'lost';

/** A new code could send the same money again: whether the last withdrawal was made must be known before. */
function* isLastOneMade() {
  const isUnclear: boolean = yield select(selectIsWithdrawalUnclear);
  if (!isUnclear) return false;
  const end: UnknownAction = yield take([actions.createWithdrawalSuccess, actions.allowCodeAgain]);
  return actions.createWithdrawalSuccess.match(end);
}

function* fetchVerificationIdentifierSaga(sent: SentCodes) {
  const isMade: boolean = yield call(isLastOneMade);
  if (isMade) return;
  const newWithdrawal: NewWithdrawal | undefined = yield select(selectNewWithdrawal);
  const requestBody = JSON.stringify(newWithdrawal);
  try {
    if (!newWithdrawal) throw new Error('There is no method or no account for a withdrawal');
    const { data }: AxiosResponse<Verification> = yield call(requestCode, requestBody);
    sent.set(requestBody, data.id);
    yield call(keepCode, data.id, newWithdrawal);
    yield put(actions.fetchVerificationIdentifierSuccess(data));
    yield put(actions.changeWithdrawModal({ modalType: SMS }));
  } catch (error) {
    const failure = keepAnswer(error);
    const isTooEarly = failure.response?.status === TOO_MANY_REQUESTS;
    if (isTooEarly) {
      // The code before this one still counts.
      const kept: string | undefined = yield select(selectKeptId);
      const id = sent.get(requestBody) ?? kept;
      if (id) yield put(actions.fetchVerificationIdentifierSuccess({ id }));
    }
    yield put(actions.changeWithdrawModal({ modalType: isTooEarly ? SMS : ERROR }));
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
  const sent: SentCodes = new Map();
  yield takeLatestRequest(
    actions.fetchVerificationIdentifier,
    () => fetchVerificationIdentifierSaga(sent),
    selectNewWithdrawal,
  );
}
