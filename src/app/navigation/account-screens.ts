import { later } from '@/ui/later';

export const CodePassScreen = later(() => import('@/app/rest'), 'CodePass');
export const AuthorizationScreen = later(() => import('@/app/rest'), 'AuthorizationPage');
export const UnauthorizedScreen = later(() => import('@/app/rest'), 'UnauthorizedScreen');
export const EnableBiometricScreen = later(() => import('@/app/rest'), 'EnableBiometricScreen');
export const ChangePasswordScreen = later(() => import('@/app/rest'), 'ChangePasswordScreen');
export const VerificationScreen = later(() => import('@/app/rest'), 'VerificationScreen');
export const VerificationConfirmationScreen = later(
  () => import('@/app/rest'),
  'VerificationConfirmationScreen',
);
export const SelectControlQuestionScreen = later(() => import('@/app/rest'), 'SelectControlQuestionScreen');
