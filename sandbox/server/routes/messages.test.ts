import type { Sandbox } from '../..';
import { signIn, startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

const HOUR = 3_600_000;

const open = (sandbox: Sandbox, userIndex = 0) => {
  const { user, request } = signIn(sandbox, userIndex);
  const read = async (path: string) => (await request(path)).json();
  return {
    user,
    request,
    latest: async (locale = 'en') => (await read(`/messages?limit=1&locale=${locale}`)).items[0],
    page: (query = '') => read(`/messages?from=&to=&${query}`),
    count: () => read('/messages/count'),
  };
};

it('reports bets and payments in the requested language, with the amounts that were paid', async () => {
  const sandbox = await startTestSandbox();
  const { world, clock } = sandbox;
  const { user, latest, count } = open(sandbox);
  world.freeze();
  const { accountId } = user;
  const before = await count();
  const balance = () => world.account(accountId)?.balance ?? 0;

  const odd = 2.5;
  world.setOdd(1001, 1021, odd);
  const choice = { eventId: 1001, marketId: 102, outcomeTypeId: 1021, parameters: [] };
  const terms = { type: 'ORDINAR' as const, systemSize: 0, stake: 100_050, fromBonus: false };
  const refusal = world.bookmaker.placeBet(accountId, {
    items: [{ ...terms, outcomes: [{ odd, choice }] }],
    saveAny: 'ALWAYS',
  });
  expect(refusal).toBeUndefined();
  const staked = balance();
  world.setEventStatus(1001, 'EVENT_ENDED');
  expect(balance() - staked).toBe(250_125);
  expect(await latest('ru')).toMatchObject({
    header: expect.stringMatching(/^Ставка №\d+ выиграла$/),
    rendered_text: 'Сумма ставки: 1\u00a0000,5\u00a0₸. Зачислено на счёт: 2\u00a0501,25\u00a0₸.',
    read_at: null,
  });

  const deposit = world.cashier.open(accountId, { methodId: 3922, amount: 700_000 });
  if (deposit) world.cashier.pay(deposit);
  expect((await latest()).rendered_text).toBe('7\u00a0000\u00a0₸ have arrived in your account.');

  const withdraw = (card_number: string) => {
    world.cashier.withdraw(accountId, { methodId: 3931, amount: 200_000, parameters: { card_number } });
    clock.advance(60_000);
  };
  withdraw('4000123412340000');
  expect((await latest()).header).toBe('Withdrawal refused');
  withdraw('4000123412341234');
  expect((await latest()).rendered_text).toBe('We have sent you 1\u00a0950\u00a0₸. Commission: 50\u00a0₸.');
  expect((await count()).direct_unread).toBe(before.direct_unread + 4);
});

it('returns messages page by page, latest first, without repeating any', async () => {
  const { page } = open(await startTestSandbox());
  const found: { id: number; created_at: string }[] = [];
  for (let more = true; more; ) {
    const { items, hasMore } = await page(`offset=${found.length}&limit=4`);
    found.push(...items);
    more = hasMore;
  }
  expect(found.length).toBeGreaterThan(20);
  expect(new Set(found.map(({ id }) => id)).size).toBe(found.length);
  const times = found.map(({ created_at }) => created_at);
  expect(times).toEqual(times.toSorted().reverse());
});

it('marks a message to everybody as read for one user only', async () => {
  const sandbox = await startTestSandbox({ habits: { tokenLifetime: 100 * HOUR } });
  const [first, second] = [open(sandbox), open(sandbox, 1)];
  expect(await first.count()).toMatchObject({ direct_unread: expect.any(Number) });
  expect(await second.count()).toEqual({ broadcast_unread: 3, direct_unread: 0 });
  await first.request('/messages', 'PUT');
  expect(await first.count()).toEqual({ broadcast_unread: 0, direct_unread: 0 });
  sandbox.clock.advance(24 * HOUR);
  expect(await first.count()).toMatchObject({ broadcast_unread: 1 });
  expect(await second.count()).toMatchObject({ broadcast_unread: 4 });
  const { id } = await second.latest();
  expect((await second.request(`/messages/${id}`, 'PUT')).status).toBe(204);
  expect(await second.count()).toMatchObject({ broadcast_unread: 3 });
  expect(await first.count()).toMatchObject({ broadcast_unread: 1 });

  sandbox.world.addUser('new', 'secret');
  const newest = open(sandbox, sandbox.world.users().length - 1);
  expect(await newest.page()).toEqual({ items: [], hasMore: false });
  sandbox.clock.advance(24 * HOUR);
  expect(await newest.count()).toMatchObject({ broadcast_unread: 1 });
});

it('returns nothing to guests, nothing of other users, and nothing in an empty world', async () => {
  const sandbox = await startTestSandbox();
  expect((await fetch(`${sandbox.address}/api/messages/count`)).status).toBe(401);
  const own = (await open(sandbox).page('direct=true')).items[0];
  expect((await open(sandbox, 1).request(`/messages/${own.id}`, 'PUT')).status).toBe(404);
  const empty = open(await startTestSandbox({ scenario: 'empty' }));
  expect(await empty.page()).toEqual({ items: [], hasMore: false });
});
