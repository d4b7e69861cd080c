import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { accountProviderActions, reducer, sliceKey } from '@/account/provider/slice';
import { AppMetricaService } from '@/core/analytics';
import { container, IocProvider } from '@/core/ioc';
import { ILayoutServiceTid, LayoutService } from '@/core/layout';
import { INavigationServiceTid, NavigationService } from '@/core/navigation';
import { DeviceInfoService, IDeviceInfoServiceTid } from '@/core/services/device-info-service';
import { HitSlopService, IHitSlopServiceTid } from '@/core/services/hit-slop-service';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { configureAppStore } from '@/core/store';
import { ILocalizationServiceTid, LocalizationService } from '@/localization/localization-service';
import { buildConfig } from '@/platform/build-config';
import { AndroidNavbarService } from '@/ui/theme/android-navbar-service';
import { ISubThemeServiceTid, SubThemeService } from '@/ui/theme/sub-theme-service';
import { WebView } from '@/ui/web-view';
import { TypeformScreen } from './TypeformScreen';

jest.mock('@/ui/web-view', () => ({ WebView: jest.fn(() => null) }));
const drawWebView = jest.mocked(WebView);

const storage = new MMKVStorageService();
const layout = new LayoutService();
const deviceInfo = new DeviceInfoService(layout);
const [goBack, navigate] = [jest.fn(), jest.fn()];
const navigation: NavigationService = Object.create(NavigationService.prototype, {
  goBack: { value: goBack },
  navigate: { value: navigate },
});
container.set(ILayoutServiceTid, layout);
container.set(IHitSlopServiceTid, new HitSlopService());
container.set(INavigationServiceTid, navigation);
container.set(
  IDeviceInfoServiceTid,
  Object.assign(deviceInfo, { getDeviceName: 'Note 9 #2', getCurrentVersion: '1.4.9 (412)' }),
);
container.set(ILocalizationServiceTid, new LocalizationService(storage, new AppMetricaService()));
container.set(ISubThemeServiceTid, new SubThemeService(storage, new AndroidNavbarService()));

const open = (userId?: string) => {
  buildConfig.TYPEFORM_COMMON_FORM = 'https://survey.test/to/common';
  const store = configureAppStore();
  store.injectReducer(sliceKey, reducer);
  const user = userId === undefined ? undefined : { id: userId, login: 'user' };
  store.dispatch(accountProviderActions.getUserSuccess({ user }));
  render(
    <Provider store={store}>
      <TypeformScreen route={{ params: { event: 'Bet' } }} />
    </Provider>,
    { wrapper: IocProvider },
  );
  return drawWebView.mock.lastCall?.[0];
};

it.each([
  ['a guest', undefined, 'Non%20authorized'],
  ['a user', 'a&b', 'a%26b'],
])('sends the id of the user to the survey, if there is one: %s', (_, id, written) => {
  expect(open(id)?.source).toEqual({
    uri: `https://survey.test/to/common#user_id=${written}&device=Note%209%20%232&build=1.4.9%20(412)`,
  });
});

it('thanks the user only when the survey has been sent', () => {
  const page = open();
  const receive = (data: string) => act(() => page?.onMessage?.({ nativeEvent: { data } }));
  receive('onsubmit');
  expect(navigate).not.toHaveBeenCalled();
  receive('onSubmit');
  expect(navigate).toHaveBeenCalledWith('RateAppThanks', { event: 'Bet' });
  // The form must close before the screen that thanks the user opens. Otherwise, the back button would lead to the form
  // that was already sent.
  expect(goBack.mock.invocationCallOrder[0]).toBeLessThan(navigate.mock.invocationCallOrder[0] ?? 0);
});
