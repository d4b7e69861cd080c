import { createToken } from '@/core/ioc';
import type { LayoutService } from '@/core/layout';
import { appVersion, deviceName } from '@/platform/device';

/** The maximum height of the status bar on phones without a notch. */
const PLAIN_STATUS_BAR = 24;

export class DeviceInfoService {
  /** The version of the installed app, on phones also the build number. */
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
