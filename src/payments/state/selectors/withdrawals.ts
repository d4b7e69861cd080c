import { createSelector } from '@reduxjs/toolkit';
import { selectAccountBalance } from '@/account/provider/selectors';
import { getErrorsListFormatted, getErrorsPayload } from '@/api/errors';
import { padNumber } from '@/core/amounts/numbers';
import type { RootState } from '@/core/store';
import { MethodParameterType } from '@/core/wire';
import { findTransactionParam } from '../methods';
import { ALL_WITHDRAW_ERROR_MESSAGES } from '../vocabulary';
import { selectData, selectLayout } from './data';
import { selectCurrentWithdrawalMethod } from './methods';

export const selectWithdrawalFormData = (state: RootState) => selectData(state).withdrawal.formData;
export const selectWithdrawalFormDataBankCard = (state: RootState) => selectWithdrawalFormData(state).card;
export const selectWithdrawalAmount = (state: RootState) => selectWithdrawalFormData(state).amount;

export const selectCreatedWithdrawal = (state: RootState) => selectData(state).withdrawal.createData;
export const selectWithdrawalVerificationId = (state: RootState) =>
  selectCreatedWithdrawal(state).verificationId;
export const selectWithdrawalMethodError = (state: RootState) =>
  selectCreatedWithdrawal(state).fetchInfo.error;
export const selectWithdrawalFetchInfoLoading = (state: RootState) =>
  selectCreatedWithdrawal(state).fetchInfo.loading;
export const selectWithdrawModalType = (state: RootState) => selectLayout(state).withdrawModalType;
export const selectWithdrawalSmsCode = (state: RootState) => {
  const { smsCode } = selectCreatedWithdrawal(state);
  return smsCode && padNumber(smsCode);
};

/**
 * Whether the user can't type or request an SMS code, because one is being checked, was accepted, or may have been
 * accepted.
 */
export const selectIsWithdrawalCodeLocked = (state: RootState) => !!selectCreatedWithdrawal(state).codeStatus;

/** Despite its name, returns true if the card number is invalid. */
export const selectIsBankCardNumberValid = (state: RootState) =>
  !!findTransactionParam(
    selectCurrentWithdrawalMethod(state)?.withdraw_params,
    MethodParameterType.CardNumber,
  ) && selectWithdrawalFormDataBankCard(state).length !== 16;

/**
 * @kept Not used by this app, but by other apps that share this code and disable the withdrawal button, for example if
 * the balance is too low.
 */
export const selectIsWithdrawalButtonDisabled = (state: RootState) =>
  selectWithdrawalFetchInfoLoading(state) ||
  selectAccountBalance(state) < Number(selectWithdrawalAmount(state)) ||
  selectIsBankCardNumberValid(state);

/**
 * @kept Not used by this app, but by other apps that share this code and show the server's own error text. Returns a
 * new object for each refused withdrawal, so that the same text is shown again.
 */
export const selectCreatedWithdrawalError = createSelector([selectWithdrawalMethodError], (error) =>
  getErrorsListFormatted({ fetchInfo: { error } }),
);

/**
 * Returns the number of seconds until the server can send another SMS code for a withdrawal. Returns NaN if the server
 * hasn't sent this number.
 */
export const selectWithdrawalFetchResetSms = (state: RootState) =>
  Number(selectWithdrawalMethodError(state)?.response?.headers['retry-after']);

/**
 * @kept Not used by this app, but by other apps that share this code and show the error of a withdrawal, such as a
 * wrong SMS code, beside the countdown for the next code.
 */
export const selectWithdrawalFetchResetSmsError = createSelector([selectWithdrawalMethodError], (error) => {
  const code = getErrorsPayload({ fetchInfo: { error } })?.[0]?.code;
  if (!code) return null;
  return { title: getWithdrawErrorTitle(code), code };
});

/** Returns the key of the translated message for a withdrawal's error code. */
export const getWithdrawErrorTitle = (code: string) =>
  code in ALL_WITHDRAW_ERROR_MESSAGES
    ? ALL_WITHDRAW_ERROR_MESSAGES[code as keyof typeof ALL_WITHDRAW_ERROR_MESSAGES]
    : 'error';

/** @kept This name was replaced by `selectWithdrawModalType`, but other apps that share this code still use it. */
export { selectWithdrawModalType as getWithdrawModalType };
