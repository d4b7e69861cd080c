import type { AppMetricaService } from '@/core/analytics';
import type { NavigationService } from '@/core/navigation';
import { buildConfig } from '@/platform/build-config';
import { PaymentFormPageVM } from './payment-form-page-vm';

const visit = (url: string, origin?: string) => {
  Object.assign(buildConfig, { PAYMENT_ORIGIN_URL: origin });
  const happened: string[] = [];
  const navigation = { navigate: (screen: string) => happened.push(screen) };
  const analytics = { reportEvent: async (event: string) => happened.push(event) };
  const vm = new PaymentFormPageVM(
    navigation as unknown as NavigationService,
    analytics as unknown as AppMetricaService,
  );
  vm.onNavigationChange({ url });
  return vm.showSuccessPanel ? [...happened, 'panel'] : happened;
};

const ORIGIN = 'https://pay.example';
const success = ['SUCCESSFUL_DEPOSIT', 'panel'];

it.each([
  ['/profile/top-up/?payment=success', success],
  ['/?a=1&payment=success', success],
  ['?payment=success', success],
  ['/?payment=success#done', success],
  ['/profile/top-up/?payment=canceled', ['CANCELED_DEPOSIT', 'PaymentError']],
  ['/?payment=Success', []],
  ['/?a=1?payment=success', []],
  ['/payment/success', []],
  ['.evil.org/?payment=success', []],
  [':8080/?payment=success', []],
])('reads the result of a deposit from the return URL: %s', (path, happened) => {
  expect(visit(ORIGIN + path, ORIGIN)).toEqual(happened);
  expect(visit(ORIGIN + path, `${ORIGIN}/`)).toEqual(happened);
});

it('ignores all URLs if no return URL is configured', () => {
  expect(visit(`${ORIGIN}/?payment=success`)).toEqual([]);
  expect(visit(`${ORIGIN}/?payment=success`, '')).toEqual([]);
});
