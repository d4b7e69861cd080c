import { LayoutService } from '@/core/layout';
import { DeviceInfoService } from './device-info-service';

jest.mock('@/platform/operating-system', () => ({ isAndroid: true, isIOS: false }));

it('reports no notch on Android phones with a high status bar', () => {
  const layout = new LayoutService();
  layout.setInsets({ top: 40, bottom: 0 });
  expect(new DeviceInfoService(layout).hasNotch).toBe(false);
});
