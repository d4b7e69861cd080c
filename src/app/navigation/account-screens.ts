import { loadLock } from '@/app/boot/load-lock';
import { later } from '@/ui/later';

export const CodePassScreen = later(loadLock, 'CodePass');
export const AuthorizationScreen = later(
  () => import('@/account/authorization/AuthorizationPage'),
  'AuthorizationPage',
);
export const UnauthorizedScreen = later(
  () => import('@/account/unauthorized/UnauthorizedScreen'),
  'UnauthorizedScreen',
);
export const EnableBiometricScreen = later(
  () => import('@/account/pin/EnableBiometricScreen'),
  'EnableBiometricScreen',
);
export const ChangePasswordScreen = later(
  () => import('@/account/password/ChangePasswordScreen'),
  'ChangePasswordScreen',
);
export const VerificationScreen = later(
  () => import('@/account/verification/VerificationScreen'),
  'VerificationScreen',
);
export const VerificationConfirmationScreen = later(
  () => import('@/account/verification/VerificationConfirmationScreen'),
  'VerificationConfirmationScreen',
);
export const SelectControlQuestionScreen = later(
  () => import('@/account/verification/SelectControlQuestionScreen'),
  'SelectControlQuestionScreen',
);
