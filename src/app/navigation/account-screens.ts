import { loadLock } from '@/app/boot/load-lock';
import { lazyScreen } from './lazy-screen';

// Each comes when it is first opened.

export const CodePassScreen = lazyScreen(loadLock);
export const AuthorizationScreen = lazyScreen(
  async () => (await import('@/account/authorization/AuthorizationPage')).AuthorizationPage,
);
export const UnauthorizedScreen = lazyScreen(
  async () => (await import('@/account/unauthorized/UnauthorizedScreen')).UnauthorizedScreen,
);
export const EnableBiometricScreen = lazyScreen(
  async () => (await import('@/account/pin/EnableBiometricScreen')).EnableBiometricScreen,
);
export const ChangePasswordScreen = lazyScreen(
  async () => (await import('@/account/password/ChangePasswordScreen')).ChangePasswordScreen,
);
export const VerificationScreen = lazyScreen(
  async () => (await import('@/account/verification/VerificationScreen')).VerificationScreen,
);
export const VerificationConfirmationScreen = lazyScreen(
  async () =>
    (await import('@/account/verification/VerificationConfirmationScreen')).VerificationConfirmationScreen,
);
export const SelectControlQuestionScreen = lazyScreen(
  async () =>
    (await import('@/account/verification/SelectControlQuestionScreen')).SelectControlQuestionScreen,
);
