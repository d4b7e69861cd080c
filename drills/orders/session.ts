import { setImmediate as comeToRest } from 'node:timers/promises';
import type { Clock, Sandbox } from '../../sandbox';
import { startTestSandbox } from '../../sandbox/server/testing';
import type { App } from '../app';
import { signIn } from '../full-day';
import { Connection, Timers } from './connection';
import type { Dice } from './dice';
import { DEVICE_IS_FULL, Log } from './log';

const SATURDAY_AFTERNOON = Date.parse('2026-05-16T14:00:00Z');

/** Goes with the app's simulated time to the millisecond, and stands still between two runs of the app. */
export const createClock = () => {
  let stoppedAt: number | undefined = SATURDAY_AFTERNOON;
  let step: ((time: number) => void) | undefined;
  const now = () => stoppedAt ?? Date.now();
  const clock: Clock = {
    now,
    advance: () => step?.(now()),
    start: (next) => {
      step = next;
    },
    stop: () => {
      step = undefined;
    },
  };
  const go = () => {
    stoppedAt = undefined;
  };
  const halt = () => {
    stoppedAt = Date.now();
  };
  return { clock, go, halt };
};

/** Of the app that runs now. */
export const act = (happen: () => unknown) => {
  const library =
    require('@testing-library/react-native/pure') as typeof import('@testing-library/react-native/pure');
  library.act(() => void happen());
};

type Kept = Record<string, string | number | boolean>;

/** The whole app and its user's device, over several runs. All that he is told goes into the log. */
export const startSession = async (dice: Dice) => {
  const { clock, go, halt } = createClock();
  const sandbox: Sandbox = await startTestSandbox({ scenario: 'quiet', clock });
  sandbox.world.freeze();
  const { user, tokens } = signIn(sandbox);
  const log = new Log(clock.now);
  const timers = new Timers();
  const connection = new Connection(sandbox, dice, timers, log, user.accountId);
  let app: App;
  let closeConnection = () => {};
  let kept: Kept = {};
  let isDeviceFull = false;

  /** `away` are the seconds for which no app runs before. */
  const start = async (away = 0) => {
    jest.resetModules();
    // The library sets the machine's time when it is loaded, and some of the app's modules take the day then.
    require('@testing-library/react-native/pure');
    jest.useFakeTimers({ now: clock.now() });
    go();
    timers.armAgain();
    for (let passed = 0; passed < away; passed++) {
      clock.advance(1000);
      await jest.advanceTimersByTimeAsync(1000);
      await comeToRest();
    }
    const { startApp } = require('../app') as typeof import('../app');
    const { ask, device, close } = connection.open();
    closeConnection = close;
    globalThis.fetch = (input, options) => ask(new Request(input, options));
    Object.assign(require('../../src/platform/network'), device);
    listen(log);
    const store = openStore();
    for (const [key, value] of Object.entries(kept)) store.set(key, value);
    const { set } = store;
    store.set = (key, value) => {
      const room = store.getString(key)?.length ?? 0;
      // A user whose tokens it can't take is gone at the next start.
      if (isDeviceFull && !(key in tokens) && String(value).length > room)
        throw new Error('The device is full');
      set(key, value);
    };
    const known = (key: keyof typeof tokens) => JSON.parse(String(kept[key] ?? 'null')) ?? tokens[key];
    app = await startApp(clock, { accessToken: known('accessToken'), refreshToken: known('refreshToken') });
    app.press('Configure later');
    rest();
  };

  /** Nothing moves on this screen: Home draws its signs anew at each frame, and costs ten times as much. */
  const rest = () => app.open('ProfileTab');

  const openStore = () =>
    (
      require('../../src/platform/encrypted-store') as typeof import('../../src/platform/encrypted-store')
    ).getEncryptedStore();

  const stop = () => {
    const store = openStore();
    const read = (key: string) => store.getString(key) ?? store.getNumber(key) ?? store.getBoolean(key) ?? '';
    kept = Object.fromEntries(store.getAllKeys().map((key) => [key, read(key)]));
    halt();
    closeConnection();
    app.stop();
  };

  await start();
  return {
    sandbox,
    user,
    log,
    connection,
    app: () => app,
    rest,
    restart: async (away = 0) => {
      // What it is about to send leaves before its end, not after it.
      await comeToRest();
      log.add({
        what: 'event',
        text: away ? `closed, and starts anew ${away} s later` : 'the app starts anew',
      });
      stop();
      await start(away);
    },
    quickBets: loadQuickBets,
    /** From now on nothing new can be kept on it, but things can be removed. */
    fillDevice: () => {
      isDeviceFull = true;
      log.add({ what: 'event', text: DEVICE_IS_FULL });
    },
    setOnline: (isOnline: boolean) => act(() => connection.setOnline(isOnline)),
    /** He leaves, and comes back without a restart. */
    signInAgain: async () => {
      const { container } = require('../../src/core/ioc') as typeof import('../../src/core/ioc');
      const { IAuthServiceTid } =
        require('../../src/account/session/auth-service') as typeof import('../../src/account/session/auth-service');
      const auth = container.get(IAuthServiceTid);
      log.add({ what: 'event', text: 'the user logs out' });
      act(() => auth.logOut());
      await app.wait(2);
      const redirect_uri = 'http://sandbox/authorization/done';
      const code = sandbox.sessions.createCode(user.id, redirect_uri);
      act(() => auth.postSignIn({ code, grant_type: 'authorization_code', redirect_uri }));
      await app.wait(2);
      log.add({ what: 'event', text: 'he has logged in again' });
    },
    stop: async () => {
      stop();
      await sandbox.stop();
    },
  };
};

export type Session = Awaited<ReturnType<typeof startSession>>;

/** Of the app that was loaded last. */
export const loadQuickBets = () =>
  (
    require('../../src/markets/slip-access/slip-slot') as typeof import('../../src/markets/slip-access/slip-slot')
  ).slipSlot;

interface Message {
  title?: string;
  subtitle?: string;
}

/** Hears messages and panels as they are given to the screen, before the app makes either. */
export const listen = (log: Pick<Log, 'add'>) => {
  const toasts =
    require('../../src/ui/overlays/toast/toast-notification-store') as typeof import('../../src/ui/overlays/toast/toast-notification-store');
  const panels =
    require('../../src/ui/overlays/panel/bottom-panel-vm') as typeof import('../../src/ui/overlays/panel/bottom-panel-vm');
  const textOf = ({ title = '', subtitle = '' }: Message) => [title, subtitle].filter(Boolean).join(' / ');

  const { addNotification, takeBack } = toasts.ToastNotificationStore.prototype;
  toasts.ToastNotificationStore.prototype.addNotification = function (message) {
    log.add({ what: 'told', text: textOf(message) });
    addNotification.call(this, message);
  };
  toasts.ToastNotificationStore.prototype.takeBack = function (message) {
    if (this.notificationConfigs.includes(message)) log.add({ what: 'taken back', text: textOf(message) });
    takeBack.call(this, message);
  };
  const { openPanel } = panels.BottomPanelVM.prototype;
  panels.BottomPanelVM.prototype.openPanel = function (config) {
    const drawn = config.component({ closePanel: () => {} }) as {
      props?: { formattedAmount?: string };
    } | null;
    const sum = drawn?.props?.formattedAmount;
    if (sum) log.add({ what: 'told', text: `Withdrawn: ${sum} ₸` });
    openPanel.call(this, config);
  };
};
