import { ICodePassStoreTid } from '@/account/lock/code-pass-store';
import { ApiService, IApiServiceTid } from '@/account/session/api-service';
import { AuthService, IAuthServiceTid } from '@/account/session/auth-service';
import { AuthorizationPageVM, IAuthorizationPageVMTid } from '@/account/sign-in-pages/authorization-page-vm';
import { ITypeformServiceTid } from '@/account/surveys/typeform-service';
import { IAppMetricaServiceTid } from '@/core/analytics';
import { bindSingle } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { IReduxServiceTid } from '@/core/store/redux-service';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';

/** Registers the services for signing in and for the session. */
export const bindSignIn = () => {
  bindSingle(IApiServiceTid, ApiService);
  bindSingle(
    IAuthServiceTid,
    AuthService,
    IApiServiceTid,
    IReduxServiceTid,
    IMMKVStorageServiceTid,
    ICodePassStoreTid,
  );
  bindSingle(
    IAuthorizationPageVMTid,
    AuthorizationPageVM,
    IToastNotificationStoreTid,
    IAuthServiceTid,
    ILocalizationServiceTid,
    INavigationServiceTid,
    ISubThemeServiceTid,
    ITypeformServiceTid,
    IMMKVStorageServiceTid,
    IAppMetricaServiceTid,
  );
};
