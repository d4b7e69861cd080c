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

/** A code is being checked, was right, or may have been: neither it nor another can be typed, or asked for. */
export const selectIsWithdrawalCodeLocked = (state: RootState) => !!selectCreatedWithdrawal(state).codeFate;

/** Against its name, true for a wrong number. */
export const selectIsBankCardNumberValid = (state: RootState) =>
  !!findTransactionParam(
    selectCurrentWithdrawalMethod(state)?.withdraw_params,
    MethodParameterType.CardNumber,
  ) && selectWithdrawalFormDataBankCard(state).length !== 16;

/** @kept */
export const selectIsWithdrawalButtonDisabled = (state: RootState) =>
  selectWithdrawalFetchInfoLoading(state) ||
  selectAccountBalance(state) < Number(selectWithdrawalAmount(state)) ||
  selectIsBankCardNumberValid(state);

/** @kept The server's refusal. Each one is a record of its own, so two alike are still two. */
export const selectCreatedWithdrawalError = createSelector([selectWithdrawalMethodError], (error) =>
  getErrorsListFormatted({ fetchInfo: { error } }),
);

/** Seconds after which the server sends another code; not a number if it doesn't tell. */
export const selectWithdrawalFetchResetSms = (state: RootState) =>
  Number(selectWithdrawalMethodError(state)?.response?.headers['retry-after']);

/** @kept */
export const selectWithdrawalFetchResetSmsError = createSelector([selectWithdrawalMethodError], (error) => {
  const code = getErrorsPayload({ fetchInfo: { error } })?.[0]?.code;
  if (!code) return null;
  return { title: getWithdrawErrorTitle(code), code };
});

/** A text key. */
export const getWithdrawErrorTitle = (code: string) =>
  code in ALL_WITHDRAW_ERROR_MESSAGES
    ? ALL_WITHDRAW_ERROR_MESSAGES[code as keyof typeof ALL_WITHDRAW_ERROR_MESSAGES]
    : 'error';

/** @kept */
export { selectWithdrawModalType as getWithdrawModalType };
