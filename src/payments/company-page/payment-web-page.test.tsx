import { act } from '@testing-library/react-native';
import { IAppMetricaServiceTid } from '@/core/analytics';
import { bindSingle, container } from '@/core/ioc';
import { INavigationServiceTid, NavigationService } from '@/core/navigation';
import { buildConfig } from '@/platform/build-config';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { WebView } from '@/ui/web-view';
import { IPaymentFormPageVMTid, PaymentFormPageVM } from '../result/payment-form-page-vm';
import { PaymentWebPage } from './PaymentWebPage';

jest.mock('@/ui/web-view', () => ({ WebView: jest.fn(() => null) }));

it('counts each result of a payment page once, although phones report each address twice', () => {
  bindSingle(IPaymentFormPageVMTid, PaymentFormPageVM, INavigationServiceTid, IAppMetricaServiceTid);
  jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation();
  const report = jest.spyOn(container.get(IAppMetricaServiceTid), 'reportEvent');
  Object.assign(buildConfig, { PAYMENT_ORIGIN_URL: 'https://app.test' });
  const pay = (...results: string[]) => {
    const { unmount } = renderInKit(<PaymentWebPage source={{ uri: 'https://pay.test' }} />);
    const visit = jest.mocked(WebView).mock.lastCall?.[0].onNavigationStateChange;
    for (const result of results) act(() => visit?.({ url: `https://app.test/?payment=${result}` }));
    unmount();
  };
  pay('canceled', 'canceled', 'success', 'success');
  pay('success', 'success');
  expect(report.mock.calls.flat()).toEqual(['CANCELED_DEPOSIT', 'SUCCESSFUL_DEPOSIT', 'SUCCESSFUL_DEPOSIT']);
});
