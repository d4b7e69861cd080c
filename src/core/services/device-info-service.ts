import { createToken } from '@/core/ioc';
import type { LayoutService } from '@/core/layout';
import { appVersion, deviceName } from '@/platform/device';

/** Without a notch no device makes its status bar higher. */
const PLAIN_STATUS_BAR = 24;

export class DeviceInfoService {
  /** The installed app: version and, on a phone, build. */
  readonly getCurrentVersion = appVersion;
  readonly getDeviceName = deviceName;

  readonly #layout: LayoutService;

  constructor(layout: LayoutService) {
    this.#layout = layout;
  }

  get hasNotch() {
    return this.#layout.insets.top > PLAIN_STATUS_BAR;
  }
}

export const IDeviceInfoServiceTid = createToken<DeviceInfoService>('IDeviceInfoService');
