import type { UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ApiManager } from '@/api';
import { container } from '@/core/ioc';
import { IMMKVStorageServiceTid, MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { configureAppStore } from '@/core/store';
import { clearCookies, setCookie } from '@/platform/cookies';
import { accountProviderActions, reducer, sliceKey } from '../provider/slice';
import { EAuthPagesAndModal } from '../vocabulary';
import { useSettingsProvider, useSetUserSetting } from '.';
import { selectSettingsData, selectSettingsDataProp, selectUserSettingLayoutTheme } from './selectors';
import { COOKIE_USER_SETTINGS_NAME, readSettingsCookie } from './settings-cookie';
import { DEFAULT_SETTINGS, settingsProviderActions } from './slice';
import { getQuickAmounts, type QuickAmounts, validateQuickAmount } from './unused-quick-amounts';

jest.mock('@/platform/cookies', () => {
  const values = new Map<string, string>();
  return {
    getCookie: (name: string) => values.get(name),
    setCookie: (name: string, text: string) => values.set(name, text),
    clearCookies: () => values.clear(),
  };
});

const api = {
  getCurrentClientSettings: jest.fn(async () => ({
    data: { clientId: 'c', userId: 'u', balanceHidden: true, layoutTheme: 'UNKNOWN' },
  })),
  updateCurrentClientSettings: jest.fn(async ({ clientSettingsUpdate }) => ({
    data: { clientId: 'c', userId: 'u', ...clientSettingsUpdate },
  })),
};
jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);

const storageService = new MMKVStorageService();
storageService.init();
container.set(IMMKVStorageServiceTid, storageService);

beforeEach(() => {
  clearCookies();
  jest.clearAllMocks();
});

const setUp = () => {
  const store = configureAppStore();
  store.injectReducer(sliceKey, reducer);
  const { result } = renderHook(
    () => {
      useSettingsProvider();
      return useSetUserSetting();
    },
    { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> },
  );
  return {
    state: store.getState,
    dispatch: (...actions: UnknownAction[]) =>
      act(async () => {
        for (const action of actions) store.dispatch(action);
      }),
    choose: (settings: object) => act(async () => result.current.onSetUserSetting(settings)),
  };
};

const account = { id: 'a', currencyId: 3 };

it.each([
  ['no settings', undefined, DEFAULT_SETTINGS],
  ['text instead of settings', '"dark"', DEFAULT_SETTINGS],
  ['readable settings', '{"balanceHidden":true}', { balanceHidden: true }],
])(
  'starts with the stored settings if they are readable, otherwise with the defaults: %s',
  (_name, text, settings) => {
    if (text) setCookie(COOKIE_USER_SETTINGS_NAME, text, 1);
    expect(selectSettingsData(setUp().state())).toEqual(settings);
  },
);

it("copies the guest's theme to a new account, and loads the settings of existing accounts", async () => {
  const { dispatch, choose } = setUp();
  const { getUser, getUserSuccess, getUserAfterSuccessSignUp } = accountProviderActions;
  const user = { id: 'u', login: 'u' };
  await choose({ layoutTheme: 'DARK' });
  await dispatch(getUserAfterSuccessSignUp(), getUser({ type: EAuthPagesAndModal.FastSignUp }));
  await dispatch(getUserSuccess({ user }));
  expect(api.updateCurrentClientSettings).toHaveBeenCalledWith({
    clientSettingsUpdate: { layoutTheme: 'DARK' },
  });
  expect(api.getCurrentClientSettings).not.toHaveBeenCalled();

  await dispatch(getUser({}), getUserSuccess({ user }));
  expect(api.getCurrentClientSettings).toHaveBeenCalledTimes(1);
});

it('stores settings of guests on the device and those of users on the server, and resets them at a log-out', async () => {
  const { state, dispatch, choose } = setUp();
  await choose({ balanceHidden: true });
  expect(selectSettingsDataProp(state(), 'balanceHidden')).toBe(true);
  expect(readSettingsCookie()).toEqual({ ...DEFAULT_SETTINGS, balanceHidden: true });
  expect(api.updateCurrentClientSettings).not.toHaveBeenCalled();

  await dispatch(accountProviderActions.getDefaultAccountSuccess({ defaultAccount: account }));
  await dispatch(settingsProviderActions.getSettingsData());
  await choose({ onboardPassed: true });
  expect(api.updateCurrentClientSettings).toHaveBeenLastCalledWith({
    clientSettingsUpdate: { onboardPassed: true },
  });
  const settings = { balanceHidden: true, layoutTheme: 'UNKNOWN', onboardPassed: true };
  expect([selectSettingsData(state()), readSettingsCookie()]).toEqual([settings, settings]);
  expect(selectUserSettingLayoutTheme(state())).toBe('LIGHT');

  api.updateCurrentClientSettings.mockResolvedValueOnce({ data: {} as never });
  await choose({ balanceHidden: false });
  expect(selectSettingsDataProp(state(), 'balanceHidden')).toBe(false);

  clearCookies();
  await dispatch(settingsProviderActions.getSettingsData(), accountProviderActions.resetUser());
  expect(selectSettingsData(state())).toEqual(DEFAULT_SETTINGS);
});

it.each([
  ['another setting', { layoutTheme: 'DARK' }, { balanceHidden: false, layoutTheme: 'DARK' }],
  ['the same setting', { balanceHidden: true }, { balanceHidden: true, layoutTheme: 'UNKNOWN' }],
])(
  'keeps the latest choices if the user changes %s before the first response',
  async (_name, next, latest) => {
    const { state, dispatch, choose } = setUp();
    await dispatch(accountProviderActions.getDefaultAccountSuccess({ defaultAccount: account }));
    await dispatch(settingsProviderActions.getSettingsData());
    const old = { balanceHidden: true, layoutTheme: 'UNKNOWN' };
    let respond = (_response: object) => {};
    const response = new Promise<object>((resolve) => {
      respond = resolve;
    });
    api.updateCurrentClientSettings.mockReturnValueOnce(response as never);
    await choose({ balanceHidden: false });
    api.updateCurrentClientSettings.mockResolvedValueOnce({ data: { ...old, ...next } as never });
    await choose(next);
    await act(async () => respond({ data: { ...old, balanceHidden: false } }));
    expect(selectSettingsData(state())).toEqual(latest);

    // Another device has changed the setting since.
    api.updateCurrentClientSettings.mockResolvedValueOnce({ data: { balanceHidden: true } as never });
    await choose({ onboardPassed: true });
    expect(selectSettingsData(state())).toMatchObject({ balanceHidden: true, onboardPassed: true });
  },
);

it('deletes a setting from the device only when the server has stored the same value', async () => {
  const { dispatch, choose } = setUp();
  await dispatch(accountProviderActions.getDefaultAccountSuccess({ defaultAccount: account }));
  const { storage } = storageService;
  storage?.setBool('balanceHidden', true);
  api.updateCurrentClientSettings.mockRejectedValueOnce(new Error('offline'));
  await choose({ balanceHidden: true });
  // The server confirms an earlier choice, `false`, when the device has already stored a later one, `true`. The device
  // must keep `true`.
  await choose({ balanceHidden: false });
  expect(storage?.getBool('balanceHidden')).toBe(true);
  await choose({ balanceHidden: true });
  expect(storage?.getBool('balanceHidden')).toBeUndefined();
});

it('converts the quick amounts of earlier versions, and refuses values outside the limits', () => {
  const defaults: QuickAmounts = { quickAmountsType: 'FIXED_AMOUNTS', fixedAmounts: [], balancePercents: [] };
  const earlier = '{"quickAmountsSettings":{"quickAmounts":{"0":[10,25.5],"1":[5,10]},"quickAmountsType":1}}';
  expect(getQuickAmounts(defaults, earlier)).toEqual({
    quickAmountsType: 'BALANCE_PERCENTS',
    fixedAmounts: [1000, 2550],
    balancePercents: [5, 10],
  });
  expect(getQuickAmounts(defaults, 'no JSON')).toBe(defaults);
  expect([
    validateQuickAmount(0.5, 1, 6),
    validateQuickAmount(9, 1, 5, 0),
    validateQuickAmount(9, 1, 6, 10),
  ]).toEqual(['minValueError', undefined, 'amountsCountError']);
});
