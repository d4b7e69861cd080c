import { later } from '@/ui/later';

export const BalanceScreen = later(() => import('@/app/rest'), 'BalancePage');
export const ChooseMethodScreen = later(() => import('@/app/rest'), 'ChooseMethod');
export const BalanceHistoryScreen = later(() => import('@/app/rest'), 'BalanceHistory');
export const PaymentFormScreen = later(() => import('@/app/rest'), 'PaymentFormPage');
export const PaymentErrorScreen = later(() => import('@/app/rest'), 'PaymentError');
export const AmountScreen = later(() => import('@/app/rest'), 'AmountPage');
export const WithdrawMethodScreen = later(() => import('@/app/rest'), 'WithdrawalMethodPage');
export const DepositCryptoScreen = later(() => import('@/app/rest'), 'DepositCryptoPage');
export const OtpCodeScreen = later(() => import('@/app/rest'), 'OtpCodePage');
export const PaymentMethodScreen = later(() => import('@/app/rest'), 'PaymentMethodPage');
