import { ICodePassStoreTid } from '@/account/lock/code-pass-store';
import { IAuthServiceTid } from '@/account/session/auth-service';
import { IAppStateServiceTid } from '@/app/app-state-service';
import { AppVM, IAppVMTid } from '@/app/app-vm';
import { IAndroidUpdateAppServiceTid } from '@/app/update/android-update-app-service';
import { IAppMetricaServiceTid } from '@/core/analytics';
import { bindSingle } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { INavigationServiceTid } from '@/core/navigation';
import { INetworkServiceTid } from '@/core/services/network-service';
import { IRemoteConfigServiceTid } from '@/core/services/remote-config-service';
import { IScrollRefStoreTid, ScrollRefStore } from '@/core/services/scroll-ref-store';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { IReduxServiceTid } from '@/core/store/redux-service';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { bindChoices } from './choices';
import { bindComponents } from './components';
import { bindServices } from './services';
import { bindSignIn } from './sign-in';

/**
 * Registers every service, together with the token by which other code requests the service. A service is created when
 * it is first requested.
 */
export const bindAll = () => {
  bindSingle(
    IAppVMTid,
    AppVM,
    INavigationServiceTid,
    IMMKVStorageServiceTid,
    IAuthServiceTid,
    IReduxServiceTid,
    ILayoutServiceTid,
    ILocalizationServiceTid,
    ICodePassStoreTid,
    INetworkServiceTid,
    ISubThemeServiceTid,
    IAppStateServiceTid,
    IRemoteConfigServiceTid,
    IAppMetricaServiceTid,
    IAndroidUpdateAppServiceTid,
  );
  bindServices();
  bindSignIn();
  bindComponents();
  bindChoices();
  bindSingle(IScrollRefStoreTid, ScrollRefStore);
};
