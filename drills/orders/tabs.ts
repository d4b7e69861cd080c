import { startTestSandbox } from '../../sandbox/server/testing';
import { signIn } from '../full-day';
import { createBrowser } from './browser';
import { Connection, Timers } from './connection';
import { createUser, placeBetsForSale } from './deeds';
import type { Dice } from './dice';
import { Log, type News } from './log';
import { createClock, listen, loadQuickBets } from './session';

const LIBRARY = /node_modules/;

/** The next module is loaded anew, but for libraries: while they draw they load parts of themselves, for any tab. */
const forgetApp = () => {
  const libraries = Object.keys(require.cache).filter((path) => LIBRARY.test(path));
  const loaded = libraries.map((path) => [path, require(path)] as const);
  jest.resetModules();
  for (const [path, library] of loaded) jest.doMock(path, () => library);
};

type Browser = ReturnType<typeof createBrowser>;

/** Has the app that is loaded next run in a tab. */
const standInTab = ({ store, locks }: ReturnType<Browser['openTab']>) => {
  jest.doMock('../../src/platform/encrypted-store', () => store);
  jest.doMock('../../src/platform/tab-lock', () => {
    const turns = jest.requireActual<typeof import('../../src/platform/tab-lock')>(
      '../../src/platform/tab-lock/index.web',
    );
    const inTab =
      <Given extends unknown[], Result>(work: (...given: Given) => Result) =>
      (...given: Given) => {
        const { navigator } = globalThis;
        Object.assign(globalThis, { navigator: { locks } });
        try {
          return work(...given);
        } finally {
          Object.assign(globalThis, { navigator });
        }
      };
    return { withTabLock: inTab(turns.withTabLock), reserveTabLock: inTab(turns.reserveTabLock) };
  });
};

/** The app in two tabs of a browser, with one user. */
export const startTabs = async (dice: Dice) => {
  const { clock, go } = createClock();
  const sandbox = await startTestSandbox({ scenario: 'quiet', clock });
  sandbox.world.freeze();
  const { user, tokens } = signIn(sandbox);
  const log = new Log(clock.now);
  const connection = new Connection(sandbox, dice, new Timers(), log, user.accountId);
  connection.slowReads = Number.POSITIVE_INFINITY;
  placeBetsForSale({ sandbox, user }, 1);
  const browser = createBrowser();
  require('@testing-library/react-native/pure');
  jest.useFakeTimers({ now: clock.now() });
  go();

  const open = async (tab: number) => {
    let isOpen = true;
    forgetApp();
    const place = browser.openTab(`${tab}`);
    standInTab(place);
    const { startApp } = require('../app') as typeof import('../app');
    const { ask, device, close } = connection.open();
    const { client } = require('../network') as typeof import('../network');
    client.fetch = (input, options) => ask(new Request(input, options));
    Object.assign(require('../../src/platform/network'), device);
    listen({ add: (news: News) => isOpen && log.add({ ...news, tab } as News) });
    const quickBets = loadQuickBets();
    const known = (key: keyof typeof tokens) =>
      JSON.parse(place.store.getEncryptedStore().getString(key) ?? 'null') ?? tokens[key];
    const app = await startApp(clock, {
      accessToken: known('accessToken'),
      refreshToken: known('refreshToken'),
    });
    app.press('Configure later');
    // Later it would load the parts of the other tab.
    const { loadDeferred } = require('../../src/core/later') as typeof import('../../src/core/later');
    let isLoaded = false;
    void loadDeferred().then(() => {
      isLoaded = true;
    });
    while (!isLoaded) await app.wait(1);
    const rest = () => app.open('ProfileTab');
    rest();
    return {
      ...app,
      rest,
      user: createUser({ app: () => app, log, quickBets: () => quickBets, sandbox, user }),
      close: () => {
        if (!isOpen) return;
        log.add({ what: 'event', text: `tab ${tab} is closed` });
        isOpen = false;
        close();
        place.store.close();
        place.locks.close();
        app.close();
      },
    };
  };

  // The code of quick bets is always that of the last one.
  const second = await open(2);
  const first = await open(1);
  let third: typeof first | undefined;
  return {
    connection,
    log,
    first,
    second,
    openAnother: async () => {
      third = await open(3);
      return third;
    },
    stop: async () => {
      for (const tab of [first, second, third]) tab?.close();
      jest.clearAllTimers();
      jest.useRealTimers();
      await sandbox.stop();
    },
  };
};

export type Tabs = Awaited<ReturnType<typeof startTabs>>;
