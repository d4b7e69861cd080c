import type { AuthService } from '@/account/session/auth-service';
import type { TypeformService } from '@/account/surveys/typeform-service';
import { AppMetricaService } from '@/core/analytics';
import type { EAuthType, NavigationService } from '@/core/navigation';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { LocalizationService } from '@/localization/localization-service';
import { buildConfig } from '@/platform/build-config';
import { ToastNotificationStore } from '@/ui/overlays/toast';
import { AndroidNavbarService } from '@/ui/theme/android-navbar-service';
import { SubThemeService } from '@/ui/theme/sub-theme-service';
import { AuthorizationPageVM } from './authorization-page-vm';

const DONE = 'https://app.test/done';

Object.assign(buildConfig, {
  AUTH_SERVER_URL: 'https://auth.test',
  AUTH_REDIRECT_URL: DONE,
  AUTH_STATE: 's',
  CLIENT_ID: 'quelmar',
  CDN_URL: 'https://cdn.test',
});

const storageService = new MMKVStorageService();
storageService.init();
const analytics = new AppMetricaService();

const open = (type: EAuthType, loginNavigateType = 'Back') => {
  const exchanges: ((isSuccessful: boolean) => void)[] = [];
  const postSignIn = jest.fn(() => new Promise<boolean>((resolve) => exchanges.push(resolve)));
  const moves: string[] = [];
  const navigation = {
    params: { loginNavigateType },
    currentRoute: { key: 'a', name: 'Authorization' },
    goBack: () => moves.push('back'),
    navigateSuccessAuth: () => moves.push('on'),
  };
  const localization = new LocalizationService(storageService, analytics);
  localization.init();
  const toasts = new ToastNotificationStore({ callHapticFeedback: () => {} } as never);
  const vm = new AuthorizationPageVM(
    toasts,
    { postSignIn } as unknown as AuthService,
    localization,
    navigation as unknown as NavigationService,
    new SubThemeService(storageService, new AndroidNavbarService()),
    { sendEvent: () => {} } as unknown as TypeformService,
    storageService,
    analytics,
  );
  vm.onTypeChange();
  vm.init(type);
  return {
    vm,
    postSignIn,
    moves,
    navigation,
    toasts: () => toasts.notificationConfigs.map(({ title }) => title),
    visit: (url: string) => void vm.onNavigationChange({ url }),
    finishExchange: async (isSuccessful: boolean) => {
      exchanges.pop()?.(isSuccessful);
      await jest.advanceTimersByTimeAsync(1499);
    },
  };
};

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 11, 17) }));
afterEach(() => jest.useRealTimers());

const common = 'locale=en&front-state=native-light';
it.each([
  [
    'login',
    `/oauth2/authorize?${common}&response_type=code&client_id=quelmar&scope=openid&state=s&redirect_uri=${DONE}`,
  ],
  [
    'sign-up',
    `/api/fast-sign-up?${common}&redirect-url=${DONE}&clientRulesUrl=https://cdn.test/documents/rules_quelmar/Terms_and_Conditions_en.pdf`,
  ],
  ['recovery', `/ui-light/recovery?${common}&redirect-url=${DONE}`],
] as const)('opens the page at the right address for a %s', (type, address) => {
  expect(open(type).vm.url).toBe(`https://auth.test${address}`);
});

it.each<[string, EAuthType, string[], string, boolean]>([
  ['a link to the sign-up', 'login', ['https://auth.test/sign-up'], 'sign up', true],
  [
    'a step of the sign-up on a server named "login"',
    'sign-up',
    ['https://login.test/api/confirm?next=/login'],
    'sign up',
    true,
  ],
  ['a link back to the log-in', 'sign-up', ['https://auth.test/login'], 'authorization', false],
  [
    'a password recovery, which leads back to the log-in',
    'login',
    ['https://auth.test/recovery', DONE],
    'authorization',
    false,
  ],
  [
    'a password recovery whose last address has a fragment',
    'login',
    ['https://auth.test/recovery', `${DONE}#_=_`],
    'authorization',
    false,
  ],
])(
  'knows after %s whether a code belongs to a sign-up or a log-in',
  async (_name, type, pages, title, isNewUser) => {
    const { vm, visit, finishExchange } = open(type);
    for (const page of pages) visit(page);
    expect(vm.navigationTitle()).toBe(title);
    visit(`${DONE}?code=1`);
    await finishExchange(true);
    expect(storageService.storage?.getString('registrationDate')).toBe(
      isNewUser ? 'Tue Dec 17 2024' : undefined,
    );
    storageService.storage?.remove('registrationDate');
  },
);

it('exchanges each code once, and only if it comes from the redirect address with the right state', async () => {
  const { postSignIn, visit, finishExchange } = open('login');
  for (const url of [
    'https://elsewhere.test/?code=1',
    `https://elsewhere.test/?next=${DONE}?code=1`,
    `${DONE}?code=1&state=other`,
    `${DONE}?error=denied`,
    `${DONE}?code=`,
  ]) {
    visit(url);
  }
  expect(postSignIn).not.toHaveBeenCalled();
  visit(`${DONE}?code=a%2Bb&state=s`);
  visit(`${DONE}?state=s&code=a%2Bb`);
  await finishExchange(true);
  visit(`${DONE}?state=s&code=a%2Bb#top?code=2`);
  expect(postSignIn.mock.calls).toEqual([
    [{ code: 'a+b', grant_type: 'authorization_code', redirect_uri: DONE }],
  ]);
});

it.each([
  ['/done.html', '/done', true],
  ['/done.html', '/done/', true],
  ['/done', '/done.html', true],
  ['', '/', true],
  ['/done.html', '/done/login', false],
])('knows after a log-in with the redirect address %s whether it ends at %s', (target, path, isEnd) => {
  const site = 'https://app.test';
  const config = jest.replaceProperty(buildConfig, 'AUTH_REDIRECT_URL', site + target);
  const { postSignIn, visit } = open('login');
  visit(`${site}${path}?code=1&state=s`);
  config.restore();
  expect(postSignIn).toHaveBeenCalledTimes(isEnd ? 1 : 0);
});

it.each([
  ['Back', 'back'],
  ['Next', 'on'],
])(
  'leaves the screen (%s) when the user has had time to read the message',
  async (loginNavigateType, move) => {
    const { visit, finishExchange, moves, toasts } = open('login', loginNavigateType);
    visit(`${DONE}?code=1`);
    await finishExchange(true);
    expect([toasts(), moves]).toEqual([['You have successfully logged in!'], []]);
    jest.advanceTimersByTime(1);
    expect(moves).toEqual([move]);
  },
);

it("stays on the screen after a failed log-in, and doesn't close another screen that the user has opened", async () => {
  const { visit, finishExchange, moves, toasts, navigation } = open('login');
  visit(`${DONE}?code=1`);
  await finishExchange(false);
  expect(toasts()).toEqual(["We couldn't log you in"]);
  visit(`${DONE}?code=2`);
  await finishExchange(true);
  navigation.currentRoute.name = 'Main';
  jest.advanceTimersByTime(5000);
  expect(moves).toEqual([]);
});

describe('a failed log-in', () => {
  const FAILED = "We couldn't log you in";

  it.each<[string, EAuthType, string, boolean]>([
    ['the code is refused', 'login', `${DONE}?code=1`, true],
    ['the code of a sign-up is refused', 'sign-up', `${DONE}?code=1`, true],
    ['the server returns an error', 'login', `${DONE}?error=server_error&state=s`, false],
  ])('shows a message and opens the log-in page again: %s', async (_name, type, url, hasCode) => {
    const { vm, visit, finishExchange, toasts } = open(type);
    const page = vm.pageKey;
    visit(url);
    if (hasCode) await finishExchange(false);
    visit(url);
    expect([toasts(), vm.pageKey, vm.navigationTitle()]).toEqual([[FAILED], page + 1, 'authorization']);
    visit(`${DONE}?code=2`);
    await finishExchange(true);
    expect(toasts()).toContain('You have successfully logged in!');
  });

  it("is shown again if the device's clock was set back after an earlier one", () => {
    const { vm, visit } = open('login');
    const page = vm.pageKey;
    visit(`${DONE}?error=server_error&state=s`);
    jest.setSystemTime(Date.now() - 3_600_000);
    visit(`${DONE}?error=server_error&state=s`);
    expect(vm.pageKey).toBe(page + 2);
  });

  it('shows nothing if the user has left, or if a newer code has replaced this one', async () => {
    const { visit, finishExchange, toasts, navigation } = open('login');
    visit(`${DONE}?code=1`);
    visit(`${DONE}?code=2`);
    await finishExchange(true);
    await finishExchange(false);
    navigation.currentRoute.name = 'Main';
    visit(`${DONE}?code=3`);
    await finishExchange(false);
    expect(toasts()).toEqual(['You have successfully logged in!']);
  });
});

describe('checking the state of a code', () => {
  afterEach(() => Object.assign(buildConfig, { AUTH_STATE: 's' }));

  it.each<[string, EAuthType, string, string, boolean]>([
    ['accepts a state that is returned encoded', 'login', 'a+b/c=', 'a%2Bb%2Fc%3D', true],
    ['accepts a space in place of a plus', 'login', 'a+b', 'a%20b', true],
    ['accepts an encoded state that is returned decoded', 'login', 'a%2Bb', 'a+b', true],
    ['accepts an encoded state that is encoded again', 'login', 'a%2Bb', 'a%252Bb', true],
    ["accepts the server's own state after a sign-up", 'sign-up', 's', 'server', true],
    ['ignores a fragment after the state', 'login', 's', 's#_=_', true],
    ['refuses another state after a log-in', 'login', 's', 'other', false],
    ['refuses the beginning of the right state', 'login', 'a%2Bb', 'a', false],
  ])('%s', async (_name, type, sent, returned, isAccepted) => {
    Object.assign(buildConfig, { AUTH_STATE: sent });
    const { postSignIn, visit, toasts } = open(type);
    visit(`${DONE}?code=1&state=${returned}`);
    expect(postSignIn).toHaveBeenCalledTimes(isAccepted ? 1 : 0);
    expect(toasts()).toEqual(isAccepted ? [] : ["We couldn't log you in"]);
  });
});

it.each<[string, EAuthType, number]>([
  ['has reported the recovery page', 'recovery', 0],
  ['hasn’t reported the recovery page, because it belongs to another host', 'login', 1],
])('opens the log-in page after a new password if the browser %s', (_name, type, reloads) => {
  const { vm, visit } = open(type);
  const page = vm.pageKey;
  visit(DONE);
  visit(DONE);
  expect([vm.pageKey - page, vm.url.includes('/oauth2/authorize')]).toEqual([reloads, true]);
});

it('recognises a redirect address without a path, and sends it as configured', () => {
  Object.assign(buildConfig, { AUTH_REDIRECT_URL: 'https://App.test' });
  const { vm, postSignIn, visit } = open('recovery');
  visit('https://app.test/');
  expect(vm.navigationTitle()).toBe('authorization');
  vm.init('login');
  visit('https://app.test.evil/?code=1');
  visit('https://app.test/?code=2');
  expect(postSignIn.mock.calls).toEqual([
    [{ code: '2', grant_type: 'authorization_code', redirect_uri: 'https://App.test' }],
  ]);
  Object.assign(buildConfig, { AUTH_REDIRECT_URL: DONE });
});
