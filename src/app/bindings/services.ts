import { BiometricDataService, IBiometricDataServiceTid } from '@/account/lock/biometric-data-service';
import { CodePassStore, ICodePassStoreTid } from '@/account/lock/code-pass-store';
import { IAuthServiceTid } from '@/account/session/auth-service';
import { ITypeformServiceTid, TypeformService } from '@/account/surveys/typeform-service';
import { AppStateService, IAppStateServiceTid } from '@/app/app-state-service';
import {
  AndroidUpdateAppService,
  IAndroidUpdateAppServiceTid,
} from '@/app/update/android-update-app-service';
import {
  CouponSettingsService,
  ICouponSettingsServiceTid,
} from '@/bet-slip/services/coupon-settings-service';
import {
  FavoriteAmountsService,
  IFavoriteAmountsServiceTid,
} from '@/bet-slip/services/favorite-amounts-service';
import { IQuickBetServiceTid, QuickBetService } from '@/bet-slip/services/quick-bet-service';
import { AppMetricaService, IAppMetricaServiceTid } from '@/core/analytics';
import { bindSingle } from '@/core/ioc';
import { ILayoutServiceTid, LayoutService } from '@/core/layout';
import { INavigationServiceTid, NavigationService } from '@/core/navigation';
import { BackButtonService, IBackButtonServiceTid } from '@/core/services/back-button-service';
import { ClipboardService, IClipboardServiceTid } from '@/core/services/clipboard-service';
import { DeviceInfoService, IDeviceInfoServiceTid } from '@/core/services/device-info-service';
import { HapticFeedbackService, IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { HitSlopService, IHitSlopServiceTid } from '@/core/services/hit-slop-service';
import { ILogBoxServiceTid, LogBoxService } from '@/core/services/log-box-service';
import { INetworkServiceTid, NetworkService } from '@/core/services/network-service';
import { IPermissionsServiceTid, PermissionsService } from '@/core/services/permissions-service';
import { IRemoteConfigServiceTid, RemoteConfigService } from '@/core/services/remote-config-service';
import { IMMKVStorageServiceTid, MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { IReduxServiceTid, ReduxService } from '@/core/store/redux-service';
import { IShareEventServiceTid, ShareEventService } from '@/event-screen/share/share-event-service';
import { ILocalizationServiceTid, LocalizationService } from '@/localization/localization-service';
import { ISavedMethodServiceTid, SavedMethodService } from '@/payments/methods/saved-method-service';
import { ChangeAppIconService, IChangeAppIconServiceTid } from '@/profile/app-icon/change-app-icon-service';
import { IBottomPanelVMTid } from '@/ui/overlays/panel';
import { ISnackbarStoreTid } from '@/ui/overlays/snackbar';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { AndroidNavbarService, IAndroidNavbarServiceTid } from '@/ui/theme/android-navbar-service';
import { ISubThemeServiceTid, SubThemeService } from '@/ui/theme/sub-theme-service';

export const bindServices = () => {
  bindSingle(INavigationServiceTid, NavigationService, IReduxServiceTid, IAppMetricaServiceTid);
  bindSingle(ILayoutServiceTid, LayoutService);
  bindSingle(IBackButtonServiceTid, BackButtonService);
  bindSingle(ILocalizationServiceTid, LocalizationService, IMMKVStorageServiceTid, IAppMetricaServiceTid);
  bindSingle(IMMKVStorageServiceTid, MMKVStorageService);
  bindSingle(IReduxServiceTid, ReduxService);
  bindSingle(INetworkServiceTid, NetworkService);
  bindSingle(ILogBoxServiceTid, LogBoxService);
  bindSingle(ISubThemeServiceTid, SubThemeService, IMMKVStorageServiceTid, IAndroidNavbarServiceTid);
  bindSingle(IChangeAppIconServiceTid, ChangeAppIconService, IMMKVStorageServiceTid);
  bindSingle(IHapticFeedbackServiceTid, HapticFeedbackService);
  bindSingle(IPermissionsServiceTid, PermissionsService);
  bindSingle(IAndroidNavbarServiceTid, AndroidNavbarService);
  bindSingle(IAppStateServiceTid, AppStateService, IAuthServiceTid, IReduxServiceTid);
  bindSingle(IClipboardServiceTid, ClipboardService);
  bindSingle(IRemoteConfigServiceTid, RemoteConfigService);
  bindSingle(IDeviceInfoServiceTid, DeviceInfoService, ILayoutServiceTid);
  bindSingle(
    IAndroidUpdateAppServiceTid,
    AndroidUpdateAppService,
    IRemoteConfigServiceTid,
    IDeviceInfoServiceTid,
    IBottomPanelVMTid,
    IToastNotificationStoreTid,
    ILocalizationServiceTid,
    INavigationServiceTid,
  );
  bindSingle(IAppMetricaServiceTid, AppMetricaService);
  bindSingle(
    ITypeformServiceTid,
    TypeformService,
    IBottomPanelVMTid,
    INavigationServiceTid,
    IMMKVStorageServiceTid,
  );
  bindSingle(IBiometricDataServiceTid, BiometricDataService, ILocalizationServiceTid);
  bindSingle(
    ICodePassStoreTid,
    CodePassStore,
    IMMKVStorageServiceTid,
    IBiometricDataServiceTid,
    IBottomPanelVMTid,
    INavigationServiceTid,
  );
  bindSingle(IHitSlopServiceTid, HitSlopService);
  bindSingle(IFavoriteAmountsServiceTid, FavoriteAmountsService, IMMKVStorageServiceTid);
  bindSingle(ICouponSettingsServiceTid, CouponSettingsService, IMMKVStorageServiceTid);
  bindSingle(IQuickBetServiceTid, QuickBetService, IMMKVStorageServiceTid);
  bindSingle(ISavedMethodServiceTid, SavedMethodService, IMMKVStorageServiceTid);
  bindSingle(IShareEventServiceTid, ShareEventService, ISnackbarStoreTid, ILocalizationServiceTid);
};
