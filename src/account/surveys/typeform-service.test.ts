import { action, observable } from 'mobx';
import { NavigationService } from '@/core/navigation';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { buildConfig } from '@/platform/build-config';
import { BottomPanelVM } from '@/ui/overlays/panel';
import { TypeformService } from './typeform-service';

buildConfig.TYPEFORM_COMMON_FORM = 'https://survey.test';
const NOW = '2026-06-30T12:00:00.000Z';
const storageService = new MMKVStorageService();
storageService.init();

const start = (stored: { count?: number; date?: string } = {}) => {
  const panel = new BottomPanelVM();
  const navigate = jest.fn();
  const route = observable({ name: 'Home' });
  const navigation: NavigationService = Object.create(NavigationService.prototype, {
    navigate: { value: navigate },
    currentRoute: { value: route },
  });
  const { storage } = storageService;
  for (const event of ['Bet', 'Deposit', 'Login']) storage?.setInt(`counter_${event}`, stored.count ?? 0);
  storage?.setString('date_Bet', stored.date ?? '');
  const { sendEvent } = new TypeformService(panel, navigation, storageService);
  return {
    sendEvent,
    navigate,
    goTo: action((screen: string) => {
      route.name = screen;
    }),
    isInvited: () => !!panel.Component,
    read: () => [storage?.getInt('counter_Bet'), storage?.getString('date_Bet')],
  };
};

beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }));

it('invites the user after the fifth action of one kind', () => {
  const { sendEvent, isInvited, read } = start();
  for (const event of ['Bet', 'Deposit', 'Bet', 'Deposit', 'Bet', 'Bet'] as const) sendEvent(event);
  expect([isInvited(), ...read()]).toEqual([false, 4, '']);
  sendEvent('Bet');
  expect([isInvited(), ...read()]).toEqual([true, 0, NOW]);
});

it.each([
  ['10 days', '2026-06-20T12:00:00.000Z', 4, false],
  ['exactly 30 days', '2026-05-31T12:00:00.000Z', 8, false],
  ['more than 30 days', '2026-05-31T11:59:59.999Z', 8, true],
])(
  'invites the user at most once a month: %s after the last invitation',
  (_, date, count, isInvitedAgain) => {
    const { sendEvent, isInvited, read } = start({ count, date });
    sendEvent('Bet');
    expect(isInvited()).toBe(isInvitedAgain);
    expect(read()).toEqual(isInvitedAgain ? [0, NOW] : [count + 1, date]);
  },
);

it('opens the survey at once when the user wants to rate the app', () => {
  const { sendEvent, navigate, isInvited } = start({ count: 9 });
  sendEvent('RateApp');
  expect(navigate).toHaveBeenCalledWith('Typeform', { event: 'RateApp' });
  expect(isInvited()).toBe(false);
});

it('invites the user after a log-in only when the log-in page has closed', () => {
  const { sendEvent, goTo, isInvited } = start({ count: 4 });
  goTo('Authorization');
  sendEvent('Login');
  expect(isInvited()).toBe(false);
  goTo('Home');
  expect(isInvited()).toBe(true);
});
