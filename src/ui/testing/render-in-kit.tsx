import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { AppMetricaService, IAppMetricaServiceTid } from '@/core/analytics';
import { bindSingle, container, IocProvider } from '@/core/ioc';
import { HapticFeedbackService, IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { HitSlopService, IHitSlopServiceTid } from '@/core/services/hit-slop-service';
import { IMMKVStorageServiceTid, MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { store } from '@/core/store';
import { ILocalizationServiceTid, LocalizationService } from '@/localization/localization-service';
import { AndroidNavbarService, IAndroidNavbarServiceTid } from '@/ui/theme/android-navbar-service';
import { ISubThemeServiceTid, SubThemeService } from '@/ui/theme/sub-theme-service';

bindSingle(IMMKVStorageServiceTid, MMKVStorageService);
bindSingle(IAppMetricaServiceTid, AppMetricaService);
bindSingle(IHapticFeedbackServiceTid, HapticFeedbackService);
bindSingle(IHitSlopServiceTid, HitSlopService);
bindSingle(IAndroidNavbarServiceTid, AndroidNavbarService);
bindSingle(ISubThemeServiceTid, SubThemeService, IMMKVStorageServiceTid, IAndroidNavbarServiceTid);
bindSingle(ILocalizationServiceTid, LocalizationService, IMMKVStorageServiceTid, IAppMetricaServiceTid);
container.get(ILocalizationServiceTid).init();

/** Renders an element in tests, with the services that UI components need, the light theme and English texts. */
export const renderInKit = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <IocProvider>{children}</IocProvider>
      </Provider>
    ),
  });
