import { makeAutoObservable } from 'mobx';
import { isAndroid } from '@/core/config';
import { createToken } from '@/core/ioc';
import { eventMonitoring } from '@/core/monitoring';
import type { NavigationService } from '@/core/navigation';
import type { DeviceInfoService } from '@/core/services/device-info-service';
import { RemoteConfigKeys, type RemoteConfigService } from '@/core/services/remote-config-service';
import type { LocalizationService } from '@/localization/localization-service';
import { downloadPackage, getPackageDigest, openInstaller } from '@/platform/package-update';
import { BottomPanelTypes, type BottomPanelVM, panelContentWith, whenUndisturbed } from '@/ui/overlays/panel';
import type { ToastNotificationStore } from '@/ui/overlays/toast';
import { EUpdateStatus } from './update-status';
import { ESemVerUpdateType, getUpdateType } from './versions';

const APK_NAME = 'quelmar-latest.apk';
const APK_MIME = 'application/vnd.android.package-archive';

/** Offers a newer version on Android, where the app updates itself from a package file. */
export class AndroidUpdateAppService {
  status: EUpdateStatus = EUpdateStatus.Download;
  /** Where the new version's APK file is on the device, once it has been downloaded. */
  path?: string = undefined;

  #isChecked = false;
  readonly #remoteConfig: RemoteConfigService;
  readonly #deviceInfo: DeviceInfoService;
  readonly #panel: BottomPanelVM;
  readonly #toasts: ToastNotificationStore;
  readonly #localization: LocalizationService;
  readonly #navigation: NavigationService;

  constructor(
    remoteConfig: RemoteConfigService,
    deviceInfo: DeviceInfoService,
    panel: BottomPanelVM,
    toasts: ToastNotificationStore,
    localization: LocalizationService,
    navigation: NavigationService,
  ) {
    this.#remoteConfig = remoteConfig;
    this.#deviceInfo = deviceInfo;
    this.#panel = panel;
    this.#toasts = toasts;
    this.#localization = localization;
    this.#navigation = navigation;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /**
   * Checks whether a newer version is available. Does nothing if it is called again, for example because the app has
   * rendered again after an error.
   */
  init() {
    if (!isAndroid || this.#isChecked) return;
    this.#isChecked = true;
    const available = this.#remoteConfig.getValue(RemoteConfigKeys.AvailableVersion);
    if (!available) return;
    const [installed = ''] = /\d+\.\d+\.\d+/.exec(this.#deviceInfo.getCurrentVersion) ?? [];
    const updateType = getUpdateType(available, installed);
    if (updateType === undefined) return;
    if (!this._getPackage()) {
      // Don't offer an update without a valid download address and checksum. The download button would always fail, and
      // users can't close the panel that offers a new major version.
      eventMonitoring.reportLogError(
        'The update record needs an https DownloadAppURL and a SHA-256 DownloadAppDigest',
      );
      return;
    }
    whenUndisturbed(this.#panel, this.#navigation, () =>
      this.#panel.openPanel({
        component: panelContentWith(BottomPanelTypes.DownloadNewVersion, { updateType }),
        preventClose: updateType === ESemVerUpdateType.Major,
      }),
    );
  }

  async downloadApk() {
    this.status = EUpdateStatus.Downloading;
    try {
      this._keepPackage(await this._fetchPackage());
    } catch {
      this._reportFailure();
    }
  }

  /** Opens the installer. Call this again if the user has closed the installer. */
  async installApk() {
    if (this.path) await openInstaller(this.path, APK_MIME).catch(() => {});
  }

  /**
   * Returns the download address and the SHA-256 digest of the new version's package. Undefined if the remote
   * configuration contains no valid values.
   */
  _getPackage() {
    const address = this.#remoteConfig.getValue(RemoteConfigKeys.DownloadAppURL) ?? '';
    const digest = this.#remoteConfig.getValue(RemoteConfigKeys.DownloadAppDigest)?.toLowerCase() ?? '';
    const isValid = address.startsWith('https://') && /^[\da-f]{64}$/.test(digest);
    return isValid ? { address, digest } : undefined;
  }

  async _fetchPackage() {
    const expected = this._getPackage();
    if (!expected) throw new Error('No safe address of the package');
    const path = await downloadPackage(expected.address, APK_NAME);
    if ((await getPackageDigest(path)) !== expected.digest) throw new Error('Not the expected package');
    return path;
  }

  _keepPackage(path: string) {
    this.path = path;
    this.status = EUpdateStatus.Update;
  }

  _reportFailure() {
    const { get } = this.#localization;
    this.status = EUpdateStatus.Download;
    this.#toasts.addNotification({
      type: 'ERROR',
      iconName: 'Alert',
      title: get('something went wrong'),
      subtitle: get('try again'),
    });
  }
}

export const IAndroidUpdateAppServiceTid = createToken<AndroidUpdateAppService>('AndroidUpdateAppServiceTid');
