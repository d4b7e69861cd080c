import { LayoutService } from '@/core/layout';
import { DeviceInfoService } from './device-info-service';

jest.mock('@/platform/operating-system', () => ({ isAndroid: true, isIOS: false }));

it('takes no high status bar of an Android phone for a notch, which the logo would cover', () => {
  const layout = new LayoutService();
  layout.setInsets({ top: 40, bottom: 0 });
  expect(new DeviceInfoService(layout).hasNotch).toBe(false);
});
