import { stopTestSandboxes } from '../sandbox/server/testing';
import type { App } from './app';
import { changeAnswer } from './broken-answers';
import { deeds, deposit, moveOn, screens, startFullSandbox, withdrawal } from './full-day';
import { questionOf, startNewApp } from './new-app';
import { type Day, days, leaveOut, spoilMatch } from './server-variants';

const NEW_USER = 1;

let app: App | undefined;

const stop = () => {
  app?.stop();
  return stopTestSandboxes();
};
afterEach(stop);

/** Also hears what could not be read. */
const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});

const start = async (day?: Day, place?: number) => {
  const [change, habits] = typeof day === 'function' ? [day] : [() => {}, day];
  const sandbox = await startFullSandbox(habits);
  const asked: Record<string, number> = {};
  const started = await startNewApp(
    sandbox,
    async (request) => {
      const question = questionOf(request);
      asked[question] = (asked[question] ?? 0) + 1;
      return changeAnswer(await sandbox.ask(request), change);
    },
    place,
  );
  app = started;
  // It lies over all screens.
  app.press('Configure later');

  const walk = async (steps: typeof screens) => {
    const seen: Record<string, string[]> = {};
    for (const [name, take] of Object.entries(steps)) {
      take(started);
      await started.wait(1);
      if (name in screens) moveOn(sandbox);
      await started.wait(name in screens ? 2 : 1);
      seen[name] = started.texts();
    }
    return seen;
  };
  return { sandbox, asked, wait: started.wait, walk };
};

let plainDay: Record<string, string[]>;

beforeAll(async () => {
  const { walk } = await start();
  plainDay = await walk({ ...screens, ...deeds });
  await stop();
  expect(plainDay).toMatchObject({
    'placed bet': expect.arrayContaining(['Bet successfully placed!']),
    'single bet': expect.arrayContaining(['Bet successfully placed!']),
    'payment page': [expect.stringContaining('description')],
    withdrawal: expect.arrayContaining(['withdrawn', '-4000 ₸']),
  });
});

it.each(Object.entries(days))('shows the same, up to the money on its way, when %s', async (_name, day) => {
  const { walk } = await start(day);
  expect(await walk({ ...screens, ...deeds })).toEqual(plainDay);
  expect(warn).not.toHaveBeenCalledWith(expect.stringContaining('Could not be read'));
});

it('misses only the match that cannot be read, and hardly asks for it', async () => {
  const { asked, wait, walk } = await start(spoilMatch(1002));
  const { Home: shown } = await walk({ Home: () => {} });
  const { Home = [] } = plainDay;
  expect(shown).toEqual([...Home.slice(0, Home.indexOf('Oslo')), ...Home.slice(Home.indexOf('Astana'))]);

  const perMinute: number[] = [];
  for (let minute = 0; minute < 3; minute++) {
    asked['GET /api/events/*'] = 0;
    await wait(60);
    perMinute.push(asked['GET /api/events/*']);
  }
  expect(Math.max(...perMinute)).toBeGreaterThan(0);
  expect(Math.max(...perMinute)).toBeLessThan(5);
});

it.each<[string, Day]>([
  ['are left out', leaveOut],
  ['have no body', { noContent: true }],
])('tells a new user of lists that %s that they are empty, and takes out his first money', async (_, day) => {
  const { sandbox, walk } = await start(day, NEW_USER);
  sandbox.world.moveMoney(sandbox.world.users()[NEW_USER]?.accountId ?? '', { balance: 1_000_000 });
  expect(await walk({ ...screens, ...withdrawal })).toMatchObject({
    'running bets': expect.arrayContaining(['Your bets will be displayed here']),
    'settled bets': expect.arrayContaining(['Your bets will be displayed here']),
    'money in and out': expect.arrayContaining(['Your deposits and withdrawals will be displayed here']),
    favourites: expect.arrayContaining(['Your favorite events will be displayed here']),
    coupons: expect.arrayContaining(['Your freebets will be displayed here']),
    'bet slip': expect.arrayContaining(['Your bet slip is empty']),
    withdrawal: expect.arrayContaining(['withdrawn', '-4000 ₸']),
  });
});

const LONG_ID = 9_007_199_254_740_993n;

it('hands all to the payment page that the server has for it', async () => {
  const { walk } = await start((body) => {
    if (typeof body !== 'object' || body === null || !('redirectUrl' in body)) return;
    const parameters = [
      { name: 'again', value: false },
      { name: 'coupon', value: null },
      { name: 'order', value: { id: LONG_ID, goods: ['a b'] } },
    ];
    Object.assign(body, { parameters });
  });
  const { 'payment page': page } = await walk(deposit);
  expect(decodeURIComponent(page?.[0] ?? '').split('&')).toEqual([
    '0[name]=again',
    '0[value]=false',
    '1[name]=coupon',
    '1[value]=',
    '2[name]=order',
    `2[value][id]=${LONG_ID}`,
    '2[value][goods][0]=a b',
  ]);
});
