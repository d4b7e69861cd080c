import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppMetricaService } from '@/core/analytics';
import { container, IocProvider } from '@/core/ioc';
import { LayoutService } from '@/core/layout';
import { eventMonitoring } from '@/core/monitoring';
import type { NavigationService } from '@/core/navigation';
import { DeviceInfoService } from '@/core/services/device-info-service';
import { HapticFeedbackService } from '@/core/services/haptic-feedback-service';
import { HitSlopService, IHitSlopServiceTid } from '@/core/services/hit-slop-service';
import { RemoteConfigService } from '@/core/services/remote-config-service';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { ILocalizationServiceTid, LocalizationService } from '@/localization/localization-service';
import * as packages from '@/platform/package-update';
import { BottomPanelTypes, BottomPanelVM } from '@/ui/overlays/panel';
import { ToastNotificationStore } from '@/ui/overlays/toast';
import { AndroidNavbarService } from '@/ui/theme/android-navbar-service';
import { ISubThemeServiceTid, SubThemeService } from '@/ui/theme/sub-theme-service';
import { AndroidUpdateAppService, IAndroidUpdateAppServiceTid } from './android-update-app-service';
import { DownloadNewVersion } from './DownloadNewVersion';
import { ESemVerUpdateType } from './versions';

jest.mock('@/platform/operating-system', () => ({ isAndroid: true, isIOS: false }));
jest.mock('@/platform/package-update');
const { downloadPackage, getPackageDigest, openInstaller } = jest.mocked(packages);

const storage = new MMKVStorageService();
const localization = new LocalizationService(storage, new AppMetricaService());
container.set(ILocalizationServiceTid, localization);
container.set(IHitSlopServiceTid, new HitSlopService());
container.set(ISubThemeServiceTid, new SubThemeService(storage, new AndroidNavbarService()));

const DIGEST = 'ab12'.repeat(16);

const offer = {
  AvailableVersion: '2.0.0',
  DownloadAppURL: 'https://packages.test/app',
  DownloadAppDigest: DIGEST.toUpperCase(),
};

const start = (values: Partial<typeof offer> = offer, installed = '1.4.9 (412)') => {
  const remoteConfig = new RemoteConfigService();
  jest.spyOn(remoteConfig, 'getValue').mockImplementation((key) => values[key]);
  const deviceInfo = Object.assign(new DeviceInfoService(new LayoutService()), {
    getCurrentVersion: installed,
  });
  const panel = new BottomPanelVM();
  const navigation = { currentRoute: { name: 'Home' } } as NavigationService;
  const toasts = new ToastNotificationStore(new HapticFeedbackService());
  return {
    panel,
    toasts,
    service: new AndroidUpdateAppService(remoteConfig, deviceInfo, panel, toasts, localization, navigation),
  };
};

beforeEach(() => {
  downloadPackage.mockResolvedValue('file:///package');
  getPackageDigest.mockResolvedValue(DIGEST);
  openInstaller.mockResolvedValue();
});

it.each([
  ['2.0.0', { isOffered: true, isForced: true }],
  ['1.5.0', { isOffered: true, isForced: false }],
  ['1.4.10', { isOffered: false, isForced: false }],
  [undefined, { isOffered: false, isForced: false }],
])('decides whether to offer version %s to a user of version 1.4.9: %j', (AvailableVersion, expected) => {
  const { panel, service } = start({ ...offer, AvailableVersion });
  service.init();
  expect({ isOffered: !!panel.Component, isForced: panel.preventClose }).toEqual(expected);
});

it('offers an update only after the user has closed the open panel', () => {
  const { panel, service } = start();
  panel.openPanel({ component: BottomPanelTypes.FastOrdinar });
  service.init();
  expect(panel.Component).toBe(BottomPanelTypes.FastOrdinar);
  panel.closePanel();
  expect(panel.preventClose).toBe(true);
});

it('checks for updates only once, even if the app renders again', () => {
  const { panel, service } = start({ ...offer, AvailableVersion: '1.5.0' });
  service.init();
  panel.closePanel();
  service.init();
  expect(panel.Component).toBeUndefined();
});

const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });

it('downloads the update after the first press, and installs it after each later press', async () => {
  let finishDownload = (_path: string) => {};
  downloadPackage.mockReturnValue(
    new Promise((resolve) => {
      finishDownload = resolve;
    }),
  );
  openInstaller.mockRejectedValueOnce(new Error('Turned away'));
  container.set(IAndroidUpdateAppServiceTid, start().service);
  render(<DownloadNewVersion updateType={ESemVerUpdateType.Major} />, { wrapper: IocProvider });
  await press('Установить');
  await press('Загрузка');
  expect(downloadPackage).toHaveBeenCalledTimes(1);
  await act(async () => finishDownload('file:///package'));
  await press('Обновить');
  await press('Обновить');
  expect(openInstaller.mock.calls).toEqual([
    ['file:///package', 'application/vnd.android.package-archive'],
    ['file:///package', 'application/vnd.android.package-archive'],
  ]);
});

it.each([
  ['the package has no URL', { DownloadAppURL: undefined }],
  ['the URL of the package doesn’t use HTTPS', { DownloadAppURL: 'http://packages.test/app' }],
  ['the digest is missing', { DownloadAppDigest: undefined }],
  ['the digest is incomplete', { DownloadAppDigest: 'ab12' }],
])('offers no update if its button would always fail, but reports the problem: %s', (_, values) => {
  const report = jest.spyOn(eventMonitoring, 'reportLogError').mockReturnValue();
  const { panel, service } = start({ ...offer, ...values });
  service.init();
  expect(panel.Component).toBeUndefined();
  expect(report).toHaveBeenCalledTimes(1);
  report.mockRestore();
});

it.each([
  ['the package has a different digest', { ...offer, DownloadAppDigest: 'cd34'.repeat(16) }],
  ['the download fails', offer],
])('shows an error and lets the user retry when %s', async (fault, values) => {
  if (fault === 'the download fails') downloadPackage.mockRejectedValue(new Error('Closed'));
  const { service, toasts } = start(values);
  await service.downloadApk();
  expect([service.status, service.path]).toEqual(['Download', undefined]);
  expect(toasts.notificationConfigs).toMatchObject([{ type: 'ERROR' }]);
});
