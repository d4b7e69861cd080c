import { createToken } from '@/core/ioc';
import type { LayoutService } from '@/core/layout';
import { appVersion, deviceName } from '@/platform/device';

/** On phones without a notch, the status bar is at most this high. If it is higher, the phone has a notch. */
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
