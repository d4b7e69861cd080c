import { later } from '@/ui/later';

export const BalanceScreen = later(() => import('@/app/deferred'), 'BalancePage');
export const ChooseMethodScreen = later(() => import('@/app/deferred'), 'ChooseMethod');
export const BalanceHistoryScreen = later(() => import('@/app/deferred'), 'BalanceHistory');
export const PaymentFormScreen = later(() => import('@/app/deferred'), 'PaymentFormPage');
export const PaymentErrorScreen = later(() => import('@/app/deferred'), 'PaymentError');
export const AmountScreen = later(() => import('@/app/deferred'), 'AmountPage');
export const WithdrawMethodScreen = later(() => import('@/app/deferred'), 'WithdrawalMethodPage');
export const DepositCryptoScreen = later(() => import('@/app/deferred'), 'DepositCryptoPage');
export const OtpCodeScreen = later(() => import('@/app/deferred'), 'OtpCodePage');
export const PaymentMethodScreen = later(() => import('@/app/deferred'), 'PaymentMethodPage');
