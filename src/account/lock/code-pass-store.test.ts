import { runInAction } from 'mobx';
import { CommonScreenName, NavigationService } from '@/core/navigation';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { BottomPanelTypes, BottomPanelVM } from '@/ui/overlays/panel';
import type { BiometricDataService } from './biometric-data-service';
import { CodePassStore } from './code-pass-store';
import { matchesPin } from './pin-hash';

const storageService = new MMKVStorageService();
storageService.init();
const { storage, userStorage } = storageService;

const biometrics = {
  checkAvailability: async () => ({ available: true, biometryType: 'FaceID' }),
} as BiometricDataService;

/** Simulates a start of the app: creates a new `CodePassStore`, which reads the saved PIN from the device. */
const start = () => {
  const panel = new BottomPanelVM();
  const navigation = new NavigationService({} as never, {} as never);
  const goTo = (name: string) =>
    runInAction(() => {
      navigation.currentRoute = { key: name, name };
    });
  goTo('HomeTab');
  const store = new CodePassStore(storageService, biometrics, panel, navigation);
  store.init();
  return { store, panel, goTo };
};

beforeEach(() => {
  start().store.clear();
  storage?.setBool('isShownHint', false);
  storage?.setString('registrationDate', '');
});

it('keeps the lock after a restart, and never stores the code itself', () => {
  const { store } = start();
  store.setCodePass('1234');
  store.setCodePassEnabled(true);
  store.setBiometricEnabled(true);
  const stored = userStorage?.getString('codePass') ?? '';
  expect(stored).not.toContain('1234');
  store.setCodePass('1234');
  expect(userStorage?.getString('codePass')).not.toBe(stored);

  const { store: later } = start();
  expect(later).toMatchObject({ codePassEnabled: true, biometricEnabled: true });
  expect(['1234', '4321', ''].map((pin) => matchesPin(pin, later.codePass))).toEqual([true, false, false]);
  expect(matchesPin('', '')).toBe(false);

  later.clear();
  expect(start().store).toMatchObject({ codePassEnabled: false, biometricEnabled: false, codePass: '' });
});

it('hashes a code that an earlier version stored as plain text', () => {
  userStorage?.setString('codePass', '0042');
  const { store } = start();
  expect(userStorage?.getString('codePass')).not.toBe('0042');
  expect(matchesPin('0042', store.codePass)).toBe(true);
});

it('locks the app only for the user who has set the code', () => {
  const { store } = start();
  store.setCodePass('1234');
  store.setCodePassEnabled(true);
  userStorage?.setUser('another');
  store.init();
  expect(store).toMatchObject({ codePassEnabled: false, codePass: '' });
  userStorage?.setUser('guest');
  store.init();
  expect(matchesPin('1234', store.codePass)).toBe(true);
});

it('knows about the biometric sensor as soon as the device has reported it', async () => {
  const { store } = start();
  expect(store.available).toBe(false);
  await Promise.resolve();
  await Promise.resolve();
  expect(store).toMatchObject({ available: true, biometryType: 'FaceID' });
});

describe('offering a code', () => {
  it.each([
    ['a guest', () => {}, false, false],
    ['a user', () => {}, true, true],
    ['a user who has a code', (store: CodePassStore) => store.setCodePassEnabled(true), true, false],
    ['a user who has signed up today', () => setRegistration(0), true, false],
    ['a user who has signed up yesterday', () => setRegistration(1), true, true],
  ])('decides whether to offer a code to %s', (_, prepare, isSignedIn, isOffered) => {
    const { store, panel } = start();
    prepare(store);
    store.openCodePassModal(isSignedIn);
    expect(panel.Component === BottomPanelTypes.EnableCode).toBe(isOffered);
  });

  it('happens once per device, even if another user logs in later', () => {
    const { store, panel } = start();
    store.openCodePassModal(true);
    panel.closePanel();
    store.clear();
    store.openCodePassModal(true);
    expect(panel.Component).toBeUndefined();
  });

  it('waits until the sign-in page, the bet slip and other panels are closed, and stops at a log-out', () => {
    const { store, panel, goTo } = start();
    goTo(CommonScreenName.Authorization);
    panel.openPanel({ component: BottomPanelTypes.Authorize });
    store.openCodePassModal(true);
    goTo('HomeTab');
    expect(panel.Component).toBe(BottomPanelTypes.Authorize);
    store.openCodePassModal(false);
    panel.closePanel();
    expect(panel.Component).toBeUndefined();

    goTo(CommonScreenName.Authorization);
    store.openCodePassModal(true);
    goTo(CommonScreenName.BasketModal);
    expect(panel.Component).toBeUndefined();
    goTo('HomeTab');
    expect(panel.Component).toBe(BottomPanelTypes.EnableCode);
  });
});

const setRegistration = (daysAgo: number) => {
  const date = new Date();
  date.setDate(date.getDate() - daysAgo);
  storage?.setString('registrationDate', date.toDateString());
};
