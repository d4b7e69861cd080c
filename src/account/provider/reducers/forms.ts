import { type ErrorPayload, endRequest } from '@/api/errors';
import type { Client, ControlQuestion } from '@/api/models/account';
import type { PayloadAction } from '@/core/store';
import type { PasswordError, Passwords } from '../../rules/passwords';
import { EAuthenticationSteps } from '../../vocabulary';
import {
  type AccountState,
  initialState,
  type VerificationStepOne,
  type VerificationStepTwo,
} from '../state';

export const verificationReducers = {
  updateAuthenticationDataStepOne: (
    { data: { authentication }, layout }: AccountState,
    { payload }: PayloadAction<Partial<VerificationStepOne>>,
  ) => {
    authentication.fetchItem.error = null;
    Object.assign(authentication.stepOneData, payload);
    layout.authentication.currentStep = EAuthenticationSteps.TWO;
  },
  updateAuthenticationDataStepTwo: (
    { data }: AccountState,
    { payload }: PayloadAction<Partial<VerificationStepTwo>>,
  ) => {
    Object.assign(data.authentication.stepTwoData, payload);
  },
  /** @kept This app never dispatches this action. */
  changeAuthenticationCurrentStep: (
    { layout }: AccountState,
    { payload }: PayloadAction<{ step: EAuthenticationSteps }>,
  ) => {
    layout.authentication.currentStep = payload.step;
  },
  /** @kept This app never dispatches this action. */
  closeModalFullRegistration: ({ layout }: AccountState) => {
    layout.authentication.currentStep = null;
  },
  /** @kept This app never dispatches this action. */
  setAuthenticationReCaptchaToken: ({ data }: AccountState, { payload }: PayloadAction<string>) => {
    data.authentication.recaptchaToken = payload;
    data.authentication.isDisabledBtn = false;
  },

  updateCurrentUser: ({ data }: AccountState) => {
    data.authentication.fetchItem.loading = true;
  },
  /**
   * Dispatched when the server has accepted the personal data that verifies the user's identity. The payload is the
   * updated user, or undefined if the server doesn't return it.
   */
  updateCurrentUserSuccess: (
    { data, layout }: AccountState,
    { payload }: PayloadAction<Client | undefined>,
  ) => {
    if (payload) data.user.entry = payload;
    data.authentication.recaptchaToken = '';
    data.authentication.submissionCount += 1;
    endRequest(data.authentication.fetchItem);
    layout.authentication.currentStep = EAuthenticationSteps.THREE;
  },
  updateCurrentUserError: ({ data, layout }: AccountState, { payload }: PayloadAction<ErrorPayload>) => {
    endRequest(data.authentication.fetchItem, payload);
    layout.authentication.currentStep = EAuthenticationSteps.THREE;
  },

  fetchControlQuestions: ({ data }: AccountState) => {
    data.authentication.fetchItem.loading = true;
    data.authentication.controlQuestionsStatus = 'loading';
  },
  fetchControlQuestionsError: ({ data }: AccountState) => {
    data.authentication.fetchItem.loading = false;
    data.authentication.controlQuestionsStatus = 'failed';
  },
  setControlQuestions: (
    { data: { authentication } }: AccountState,
    { payload }: PayloadAction<{ items: ControlQuestion[] }>,
  ) => {
    authentication.fetchItem.loading = false;
    authentication.controlQuestions = payload.items;
    authentication.controlQuestionsStatus = 'loaded';
  },
  /** @kept This app never dispatches this action. */
  fetchSMSCode: () => {},
};

const isFirstOfField = ({ type }: PasswordError, index: number, errors: PasswordError[]) =>
  errors.findIndex((error) => error.type === type) === index;

export const passwordReducers = {
  setChangePassword: ({ data }: AccountState, { payload }: PayloadAction<Partial<Passwords>>) => {
    Object.assign(data.changePassword.password, payload);
  },
  /** @kept This app never dispatches this action. */
  resetChangePassword: ({ data }: AccountState) => {
    data.changePassword.password = initialState.data.changePassword.password;
  },
  setReCaptchaToken: ({ data }: AccountState, { payload }: PayloadAction<string>) => {
    data.changePassword.recaptchaToken = payload;
  },
  setDisabledBtn: ({ data }: AccountState, { payload }: PayloadAction<boolean>) => {
    data.changePassword.isDisabledBtn = payload;
  },
  fetchChangePassword: ({ data }: AccountState) => {
    data.changePassword.fetchItem.loading = true;
  },
  fetchChangePasswordSuccess: (
    { data: { changePassword } }: AccountState,
    { payload }: PayloadAction<boolean>,
  ) => {
    changePassword.recaptchaToken = '';
    changePassword.errors = [];
    changePassword.fetchItem.loading = false;
    changePassword.successChange = payload;
  },
  fetchChangePasswordError: ({ data: { changePassword } }: AccountState) => {
    changePassword.recaptchaToken = '';
    changePassword.fetchItem.loading = false;
  },
  /**
   * Stores why the password wasn't changed, and discards the captcha's solution, because each solution is valid for one
   * request.
   */
  getChangePasswordError: (
    { data: { changePassword } }: AccountState,
    { payload }: PayloadAction<PasswordError[]>,
  ) => {
    changePassword.recaptchaToken = '';
    changePassword.isDisabledBtn = true;
    changePassword.errors = payload.filter(isFirstOfField);
  },
};
