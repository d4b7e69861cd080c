import { createToken } from '@/core/ioc';
import type { LayoutService } from '@/core/layout';
import { appVersion, deviceName } from '@/platform/device';
import { isAndroid } from '@/platform/operating-system';

/** On iPhones without a notch, the status bar is at most this high. If it is higher, the iPhone has a notch. */
const PLAIN_STATUS_BAR = 24;

export class DeviceInfoService {
  /** The version of the installed app, on phones also the build number. */
  readonly getCurrentVersion = appVersion;
  readonly getDeviceName = deviceName;

  readonly #layout: LayoutService;

  constructor(layout: LayoutService) {
    this.#layout = layout;
  }

  /** Always false on Android, where the height of the status bar doesn't show whether the phone has a notch. */
  get hasNotch() {
    return !isAndroid && this.#layout.insets.top > PLAIN_STATUS_BAR;
  }
}

export const IDeviceInfoServiceTid = createToken<DeviceInfoService>('IDeviceInfoService');
