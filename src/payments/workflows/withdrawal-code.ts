import { ApiManager, VerificationProvider, VerificationsApi, VerificationType } from '@/api';
import { type ErrorPayload, getFirstError, getRequestError } from '@/api/errors';
import type { NewWithdrawal } from '@/api/models/payments';
import { call, put, select, take, takeEvery } from '@/core/store/effects';
import { takeLatestWrite } from '@/core/store/take-latest-request';
import {
  getWithdrawErrorTitle,
  selectIsWithdrawalCodeLocked,
  selectWithdrawModalType,
} from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { EBalanceWithdrawModalWindowType, EWithdrawalProblem } from '../state/vocabulary';
import { isWithdrawalRefused } from '../state/withdrawal-failures';
import { SentCodes } from './sent-codes';
import { selectNewWithdrawal } from './withdrawal-record';

const { SMS, ERROR, SUCCESS } = EBalanceWithdrawModalWindowType;

const TOO_MANY_REQUESTS = 429;

/**
 * Stores how far the current withdrawal is, for example that it is waiting for the SMS code. Does nothing while the app
 * still shows the success message of an earlier withdrawal.
 */
function* changeStep(modalType: EBalanceWithdrawModalWindowType) {
  const step = yield* select(selectWithdrawModalType);
  if (step !== SUCCESS) yield put(actions.changeWithdrawModal({ modalType }));
}

const requestCode = (withdrawal: NewWithdrawal) =>
  ApiManager.getApi(VerificationsApi).createVerificationRequest({
    newVerification: {
      requestBody: JSON.stringify(withdrawal),
      type: VerificationType.Withdrawal,
      provider: VerificationProvider.SmsCode,
    },
  });

/**
 * Waits until the result of the last withdrawal is known. Otherwise, the user might withdraw the same money twice.
 * Returns whether the withdrawal was made.
 */
function* isLastWithdrawalMade() {
  const isUnclear = yield* select(selectIsWithdrawalCodeLocked);
  if (!isUnclear) return false;
  const { createWithdrawalSuccess, createWithdrawalError, allowCodeAgain } = actions;
  const end = yield* take([createWithdrawalSuccess, createWithdrawalError, allowCodeAgain]);
  return createWithdrawalSuccess.match(end);
}

function* fetchVerificationIdentifierSaga(codes: SentCodes) {
  const isMade = yield* call(isLastWithdrawalMade);
  if (isMade) return;
  const withdrawal = yield* select(selectNewWithdrawal);
  try {
    if (!withdrawal) throw new Error('There is no method or no account for a withdrawal');
    const { data } = yield* call(requestCode, withdrawal);
    if (!data) throw new Error('Without its id the code confirms nothing');
    codes.add(withdrawal, data.id);
    yield put(actions.fetchVerificationIdentifierSuccess(data));
    yield* changeStep(SMS);
  } catch (error) {
    const failure = getRequestError(error);
    const isRefused = Number(failure.response?.status) < 500;
    if (withdrawal && !isRefused) codes.drop(withdrawal);
    // If the server refuses to send a new SMS code, for example because it sent one a moment ago, the user can still
    // enter the previous code.
    const id = withdrawal && !isWithdrawalRefused(failure) && codes.find(withdrawal);
    if (id) yield put(actions.fetchVerificationIdentifierSuccess({ id }));
    const isTooEarly = failure.response?.status === TOO_MANY_REQUESTS;
    yield* changeStep(isTooEarly ? SMS : ERROR);
    yield put(actions.fetchVerificationIdentifierError(failure));
  }
}

/**
 * @kept Not used by this app, but by other apps that share this code and show an error text if an SMS code can't be
 * sent. Replaces the server's text with a translated one.
 */
export function* withdrawVerificationIdentifierErrorSaga(error: unknown) {
  const code = getFirstError(error)?.code;
  if (!code) return;
  const payload: ErrorPayload = { title: getWithdrawErrorTitle(code), code, reasons: [], message: '' };
  yield put(actions.fetchVerificationIdentifierError(payload));
}

export function* watchWithdrawalCode() {
  const codes = new SentCodes();
  let sent: NewWithdrawal | undefined;
  yield takeEvery(actions.createWithdrawal, function* () {
    sent = yield* select(selectNewWithdrawal);
  });
  yield takeEvery(actions.createWithdrawalError, ({ payload }) => {
    if (sent && payload.code === EWithdrawalProblem.Failed) codes.drop(sent);
  });
  yield takeLatestWrite(
    actions.fetchVerificationIdentifier,
    () => fetchVerificationIdentifierSaga(codes),
    selectNewWithdrawal,
  );
}
