import { stopTestSandboxes } from '../sandbox/server/testing';
import type { App } from './app';
import { changeBodies } from './broken-responses';
import { getEndpoint, startNewApp } from './new-app';
import { deleteMatchId, leaveOutEmptyValues, type ServerVariant, serverVariants } from './server-variants';
import { deposit, screens, sendOtherUpdates, startFullSandbox, tasks, withdrawal } from './user-steps';

const NEW_USER = 1;

let app: App | undefined;

const stop = () => {
  app?.stop();
  return stopTestSandboxes();
};
afterEach(stop);

/** Hides console warnings, and lets the tests check whether a response was reported as unreadable. */
const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});

const start = async (variant?: ServerVariant, userIndex?: number) => {
  const [change, habits] = typeof variant === 'function' ? [variant] : [() => {}, variant];
  const sandbox = await startFullSandbox(habits);
  const requestCounts: Record<string, number> = {};
  const started = await startNewApp(
    sandbox,
    async (request) => {
      const endpoint = getEndpoint(request);
      requestCounts[endpoint] = (requestCounts[endpoint] ?? 0) + 1;
      return changeBodies(await sandbox.handleRequest(request), change);
    },
    userIndex,
  );
  app = started;
  // Close the dialog that offers to set up a PIN, because it covers all screens.
  app.press('Configure later');

  /** Performs each step, such as opening a screen, and returns the texts that are then visible. */
  const readTexts = async (steps: typeof screens) => {
    const texts: Record<string, string[]> = {};
    for (const [name, step] of Object.entries(steps)) {
      step(started);
      await started.wait(1);
      if (name in screens) sendOtherUpdates(sandbox);
      await started.wait(name in screens ? 2 : 1);
      texts[name] = started.texts();
    }
    return texts;
  };
  return { sandbox, requestCounts, wait: started.wait, readTexts };
};

let normalTexts: Record<string, string[]>;

beforeAll(async () => {
  const { readTexts } = await start();
  normalTexts = await readTexts({ ...screens, ...tasks });
  await stop();
  expect(normalTexts).toMatchObject({
    'placed accumulator': expect.arrayContaining(['Bet successfully placed!']),
    'placed single bet': expect.arrayContaining(['Bet successfully placed!']),
    'payment page': expect.arrayContaining([expect.stringContaining('description')]),
    'finished withdrawal': expect.arrayContaining(['withdrawn', '-4000 ₸']),
  });
});

it.each(Object.entries(serverVariants))(
  'shows the same texts, including bets and payments, when the server %s',
  async (_name, variant) => {
    const { readTexts } = await start(variant);
    expect(await readTexts({ ...screens, ...tasks })).toEqual(normalTexts);
    expect(warn).not.toHaveBeenCalledWith(expect.stringContaining('Could not be read'));
  },
);

it('hides only the match that is unreadable, and rarely requests it again', async () => {
  const { requestCounts, wait, readTexts } = await start(deleteMatchId(1002));
  const { Home: texts } = await readTexts({ Home: () => {} });
  const { Home = [] } = normalTexts;
  expect(texts).toEqual([...Home.slice(0, Home.indexOf('Oslo')), ...Home.slice(Home.indexOf('Astana'))]);

  const requestsPerMinute: number[] = [];
  for (let minute = 0; minute < 3; minute++) {
    requestCounts['GET /api/events/*'] = 0;
    await wait(60);
    requestsPerMinute.push(requestCounts['GET /api/events/*']);
  }
  expect(Math.max(...requestsPerMinute)).toBeGreaterThan(0);
  expect(Math.max(...requestsPerMinute)).toBeLessThan(5);
});

it.each<[string, ServerVariant]>([
  ['leaves out empty values', leaveOutEmptyValues],
  ['sends empty lists without a body', { noContent: true }],
])(
  'shows a new user that lists are empty, and allows a withdrawal, when the server %s',
  async (_, variant) => {
    const { sandbox, readTexts } = await start(variant, NEW_USER);
    sandbox.world.moveMoney(sandbox.world.users()[NEW_USER]?.accountId ?? '', { balance: 1_000_000 });
    expect(await readTexts({ ...screens, ...withdrawal })).toMatchObject({
      'running bets': expect.arrayContaining(['Your bets will be displayed here']),
      'settled bets': expect.arrayContaining(['Your bets will be displayed here']),
      'transaction history': expect.arrayContaining(['Your deposits and withdrawals will be displayed here']),
      favourites: expect.arrayContaining(['Your favorite events will be displayed here']),
      coupons: expect.arrayContaining(['Your freebets will be displayed here']),
      'bet slip': expect.arrayContaining(['Your bet slip is empty']),
      'finished withdrawal': expect.arrayContaining(['withdrawn', '-4000 ₸']),
    });
  },
);

/** JavaScript numbers can't represent this id exactly. */
const LONG_ID = 9_007_199_254_740_993n;

it('passes all parameters from the server to the payment page without changes', async () => {
  const { readTexts } = await start((body) => {
    if (typeof body !== 'object' || body === null || !('redirectUrl' in body)) return;
    const parameters = [
      { name: 'again', value: false },
      { name: 'coupon', value: null },
      { name: 'order', value: { id: LONG_ID, goods: ['a b'] } },
    ];
    Object.assign(body, { parameters });
  });
  const { 'payment page': [, form = ''] = [] } = await readTexts(deposit);
  expect(decodeURIComponent(form).split('&')).toEqual([
    '0[name]=again',
    '0[value]=false',
    '1[name]=coupon',
    '1[value]=',
    '2[name]=order',
    `2[value][id]=${LONG_ID}`,
    '2[value][goods][0]=a b',
  ]);
});
