import type { EventProbabilities } from '..';
import { openUpdates, signIn, startTestSandbox, stopTestSandboxes } from './testing';

afterEach(stopTestSandboxes);

const HOME = 1021;

const oddIn = ({ probabilities }: { probabilities: EventProbabilities }) =>
  probabilities.markets
    .flatMap((market) => market.probabilities)
    .find(({ outcomeTypeId }) => outcomeTypeId === HOME)?.odd;

it('sends unrounded odds, incomplete events and delayed lists if a test turns these variants on', async () => {
  const sandbox = await startTestSandbox();
  const { world, clock, habits, address } = sandbox;
  world.freeze();
  const { user, request } = signIn(sandbox);
  const { accountId } = user;
  const read = async (path: string) => (await request(path)).json();
  const nextMessage = await openUpdates(sandbox, 'cursor=null');

  await fetch(
    `${address}/sandbox/habits?computedOdds&wholeSeconds&noHomeSide&timelessOdds&listDelayMs=3000`,
    {
      method: 'POST',
    },
  );
  world.setOdd(1001, HOME, 1.53);
  clock.advance(300);
  const sentOdd = 1.5300000000000005;
  const event = await read('/events/1001');
  const message = JSON.parse((await nextMessage()) ?? '');
  expect([oddIn(event), oddIn(message)]).toEqual([sentOdd, sentOdd]);
  expect([event.competitors.length, 'homeCompetitorIds' in event]).toEqual([2, false]);
  for (const { probabilities } of [event, message]) expect(probabilities).not.toHaveProperty('timestamp');

  const bet = (coefficient: number) => {
    const outcomeCompositeId = { eventId: 1001, outcomeTypeId: HOME, parameters: [] };
    const item = { outcomes: [{ outcomeCompositeId, coefficient }], betType: 'ORDINAR', bet: 50_000 };
    const items = [{ ...item, systemSize: 0, bonusWallet: false }];
    return request('/bets', 'POST', { accountId, saveAny: 'NEVER', items });
  };
  const latest = async () => (await read('/bets')).items[0];
  const before = await latest();
  expect([(await bet(1.53)).status, (await bet(sentOdd)).status]).toEqual([400, 204]);
  clock.advance(2999);
  expect(await latest()).toEqual(before);
  clock.advance(1);
  const placed = await latest();
  expect(placed).toMatchObject({
    coefficient: sentOdd,
    timestamp: '2026-05-16T14:00:00Z',
    status: 'CURRENT',
  });
  expect(placed.outcomes[0].event.competitors[0]).toEqual({ id: expect.any(Number), name: 'Almaty' });

  world.setEventStatus(1001, 'EVENT_ENDED');
  expect(await latest()).toEqual(placed);
  clock.advance(3000);
  expect(await latest()).toMatchObject({ status: 'WON', outcomes: [{ status: 'WIN' }] });

  const order = { methodId: 3931, amount: 400_000, parameters: { card_number: '4000123412341234' } };
  const { id } = world.cashier.withdraw(accountId, order);
  const latestWithdrawal = async () => (await read('/withdrawals')).items[0];
  expect((await latestWithdrawal()).id).not.toBe(id);
  clock.advance(60_000);
  expect(await latestWithdrawal()).toMatchObject({ id, status: 'IN_PROGRESS' });
  clock.advance(3000);
  expect(await latestWithdrawal()).toMatchObject({ id, status: 'SUCCESS' });

  habits.noContent = true;
  const statuses = ['/favorite-events', '/payments/accounts', '/bets?status=CANCELED', '/messages/count'];
  const newcomer = signIn(sandbox, 1);
  expect(await Promise.all(statuses.map(async (path) => (await newcomer.request(path)).status))).toEqual([
    204, 204, 204, 200,
  ]);
});

it('can limit tokens to a minute, accept each refresh token only once, and delay token responses', async () => {
  const sandbox = await startTestSandbox({
    habits: { tokenLifetime: 60, refreshOnce: true, slowRenewals: 200 },
  });
  const { address, sessions, world } = sandbox;
  const { refresh_token } = sessions.signIn(world.users()[0]?.id ?? '');
  const renew = async () => {
    const response = await fetch(`${address}/authorization/oauth2/token`, {
      method: 'POST',
      headers: { authorization: `Basic ${btoa('quelmar:sandbox')}` },
      body: new URLSearchParams({ grant_type: 'refresh_token', refresh_token }),
    });
    return response.json();
  };
  const start = performance.now();
  const responses = [renew(), renew()];
  expect(
    await Promise.race(responses.map((response) => response.then(() => performance.now() - start))),
  ).toBeGreaterThan(190);
  expect(new Set((await Promise.all(responses)).map(({ expires_in }) => expires_in))).toEqual(
    new Set([60, undefined]),
  );
});
