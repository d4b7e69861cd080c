import { later } from '@/ui/later';

export const CodePassScreen = later(() => import('@/app/deferred'), 'CodePass');
export const AuthorizationScreen = later(() => import('@/app/deferred'), 'AuthorizationPage');
export const UnauthorizedScreen = later(() => import('@/app/deferred'), 'UnauthorizedScreen');
export const EnableBiometricScreen = later(() => import('@/app/deferred'), 'EnableBiometricScreen');
export const ChangePasswordScreen = later(() => import('@/app/deferred'), 'ChangePasswordScreen');
export const VerificationScreen = later(() => import('@/app/deferred'), 'VerificationScreen');
export const VerificationConfirmationScreen = later(
  () => import('@/app/deferred'),
  'VerificationConfirmationScreen',
);
export const SelectControlQuestionScreen = later(
  () => import('@/app/deferred'),
  'SelectControlQuestionScreen',
);
