import { later } from '@/ui/later';

export const BalanceScreen = later(() => import('@/payments/methods/BalancePage'), 'BalancePage');
export const ChooseMethodScreen = later(() => import('@/payments/methods/ChooseMethod'), 'ChooseMethod');
export const BalanceHistoryScreen = later(
  () => import('@/payments/history/BalanceHistory'),
  'BalanceHistory',
);
export const PaymentFormScreen = later(
  () => import('@/payments/web-page/PaymentFormPage'),
  'PaymentFormPage',
);
export const PaymentErrorScreen = later(() => import('@/payments/error/PaymentError'), 'PaymentError');
