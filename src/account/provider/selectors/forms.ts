import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import { ErrorCode } from '@/core/wire';
import { selectData, selectLayout } from './data';

export const selectAuthenticationModalCurrentStep = (state: RootState) =>
  selectLayout(state).authentication.currentStep;
/** @kept */
export const selectIsAuthenticationModalShown = (state: RootState) =>
  !!selectAuthenticationModalCurrentStep(state);

const selectVerification = (state: RootState) => selectData(state).authentication;

export const selectAuthenticationDataStepOne = (state: RootState) => selectVerification(state).stepOneData;
export const selectAuthenticationDataStepTwo = (state: RootState) => selectVerification(state).stepTwoData;
/** @kept */
export const selectAuthenticationIsDisabledBtn = (state: RootState) =>
  selectVerification(state).isDisabledBtn;
/** @kept */
export const selectAuthenticationRecaptchaToken = (state: RootState) =>
  selectVerification(state).recaptchaToken;

export const selectTimesVerificationSent = (state: RootState) => selectVerification(state).timesSent;

/** Of the last verification request. */
export const selectCurrentError = (state: RootState) => selectVerification(state).fetchItem.error;
/** @kept */
export const selectCurrentErrorVerificationError = createSelector(
  [selectCurrentError],
  (error) => error?.code === ErrorCode.VerificationError,
);

export const getControlQuestions = (state: RootState) => selectVerification(state).controlQuestions;
/** As choices of a list. */
export const selectControlQuestions = createSelector([getControlQuestions], (questions) =>
  questions.map(({ id, name, text }) => ({ id, value: name, label: text })),
);

export const selectChangePassword = (state: RootState) => selectData(state).changePassword;
/** @kept */
export const selectIsShowModalSuccess = (state: RootState) => selectChangePassword(state).successChange;

/** @kept */
export {
  selectAuthenticationDataStepOne as getAuthenticationDataStepOne,
  selectAuthenticationDataStepTwo as getAuthenticationDataStepTwo,
  selectAuthenticationIsDisabledBtn as getAuthenticationIsDisabledBtn,
  selectAuthenticationModalCurrentStep as getIsAuthenticationModalCurrentStep,
  selectAuthenticationRecaptchaToken as getAuthenticationRecaptchaToken,
  selectChangePassword as getChangePassword,
  selectCurrentError as getCurrentError,
  selectIsShowModalSuccess as getIsShowModalSuccessChangePassword,
};
