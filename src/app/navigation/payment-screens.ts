import { later } from '@/ui/later';

export const BalanceScreen = later(() => import('@/payments/methods/BalancePage'), 'BalancePage');
export const ChooseMethodScreen = later(() => import('@/payments/methods/ChooseMethod'), 'ChooseMethod');
export const BalanceHistoryScreen = later(
  () => import('@/payments/history/BalanceHistory'),
  'BalanceHistory',
);
export const PaymentFormScreen = later(
  () => import('@/payments/company-page/PaymentFormPage'),
  'PaymentFormPage',
);
export const PaymentErrorScreen = later(() => import('@/payments/error/PaymentError'), 'PaymentError');
export const AmountScreen = later(() => import('@/payments/amount/AmountPage'), 'AmountPage');
export const WithdrawMethodScreen = later(
  () => import('@/payments/withdrawal-account/WithdrawalMethodPage'),
  'WithdrawalMethodPage',
);
export const DepositCryptoScreen = later(
  () => import('@/payments/crypto/DepositCryptoPage'),
  'DepositCryptoPage',
);
export const OtpCodeScreen = later(() => import('@/payments/code/OtpCodePage'), 'OtpCodePage');
export const PaymentMethodScreen = later(
  () => import('@/payments/one-method-deposit/PaymentMethodPage'),
  'PaymentMethodPage',
);
