import { signIn, startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

const SECOND = 1000;
const MINIMUM = 5000;

/**
 * Signs in a user and creates a token for the games of the company "Turbo Games". Returns functions that send the same
 * requests as the game pages.
 */
async function start(userIndex = 0) {
  const sandbox = await startTestSandbox({ scenario: 'empty' });
  const { user, request } = signIn(sandbox, userIndex);
  const { accountId } = user;
  const createToken = async (gameVendor: string): Promise<string> =>
    (await (await request('/virtual-game-tokens', 'POST', { accountId, gameVendor })).json()).token;
  const token = await createToken('TURBO_GAMES');

  /** Returns the content of the response, or the error code if the server refuses the request. */
  const send = async (path: string, body?: object) => {
    const options = body && { method: 'POST', body: JSON.stringify(body) };
    const response = await fetch(`${sandbox.address}/partners/turbo-games/api${path}`, options);
    expect(response.headers.get('access-control-allow-origin')).toBe('*');
    const content = await response.json();
    return response.ok ? content : content.errors[0].code;
  };
  const launch = (more: object) =>
    send('/launches', { address: 'http://a/aviator', partner: 'quelmar', ...more });
  const play = (id: string, stake = MINIMUM, choice?: number, by = token) =>
    send(`/rounds?token=${by}`, { id: `${id}-0123456789abcdef`, stake, choice });
  const take = (id: string) => send(`/rounds/${id}/odds?token=${token}`, {});
  const balance = () => sandbox.world.account(accountId)?.balance ?? 0;
  return { ...sandbox, user, request, token, createToken, launch, play, take, balance };
}

it('opens a game only with a valid launch token of its vendor, and records the launch settings', async () => {
  const { launch, token, createToken, user, sessions, launches } = await start();
  const address = `http://a/aviator?token=${token}`;
  expect(await launch({ address, settings: { skin: 2 }, token, user: user.id })).toMatchObject({
    currency: 'KZT',
  });
  const accountId = user.accountId;
  expect(launches).toEqual([{ vendor: 'turbo-games', address, settings: { skin: 2 }, accountId }]);
  expect(await launch({})).toMatchObject({ currency: 'USD' });

  expect(await launch({ partner: 'somebody', token })).toBe('UNKNOWN_PARTNER');
  expect(await launch({ token: await createToken('LIVE_GAMES') })).toBe('SESSION_OVER');
  expect(await launch({ token, user: '70002' })).toBe('SESSION_OVER');
  const next = await createToken('TURBO_GAMES');
  expect(next).not.toBe(token);
  sessions.revoke(user.id);
  expect(await launch({ token: next })).toBe('SESSION_OVER');
  expect(launches.slice(1).map((one) => one.accountId)).toEqual([
    undefined,
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});

it('places a repeated bet on a game only once, and refuses a stake above the balance', async () => {
  const { world, faults, play, balance, user } = await start();
  const before = balance();
  world.games.setNext(4);
  faults.add({ path: '/partners/turbo-games/api/rounds', cut: true, times: 1 });
  await expect(play('one', 10_000, 5)).rejects.toThrow();
  const won = { status: 'WON', stake: 10_000, odds: 3.8, amount: 38_000, number: 5 };
  expect(await Promise.all([play('one', 10_000, 5), play('one', 20_000, 2)])).toMatchObject([won, won]);
  expect(balance()).toBe(before + 28_000);

  expect(await play('small', MINIMUM - 1)).toBe('BETS_AMOUNT_LESS_THAN_ALLOWED');
  expect(await play('large', balance() + 1)).toBe('BETS_INSUFFICIENT_BALANCE');
  expect(await play('half', 5000.5)).toBe('INVALID_REQUEST');
  expect(await play('stranger', MINIMUM, undefined, 'somebody')).toBe('SESSION_OVER');
  user.banned = true;
  expect(await play('banned')).toBe('CLIENT_BETS_BLOCK');
  expect(world.bookmaker.bets(user.accountId)).toHaveLength(1);
});

it('pays a bet on a flight at the odds of the moment when the user ends it, and nothing after the flight has ended', async () => {
  const { world, clock, user, request, play, take, launch, token, balance } = await start();
  const before = balance();
  const readItems = async (path: string) => (await (await request(path)).json()).items;

  world.games.setNext(3);
  const { id } = await play('taken', 10_000);
  clock.advance(10 * SECOND);
  expect(await launch({ token })).toMatchObject({ flight: { id, odds: 2.15 } });
  expect(balance()).toBe(before - 10_000);
  expect(await readItems('/bets-statistics')).toEqual([{ betType: 'ORDINAR', amount: 10_000, count: 1 }]);
  const [running] = await readItems('/bets?status=CURRENT');
  const sale = { accountId: user.accountId, betId: running.id, cashoutAmount: 10_000 };
  const refused = await (await request('/bets/sale', 'POST', sale)).json();
  expect(refused.errors[0].code).toBe('CASHOUT_NOT_ALLOWED');
  expect(await take(id)).toMatchObject({ status: 'WON', odds: 2.15, amount: 21_500 });
  clock.advance(60 * SECOND);
  expect(await take(id)).toMatchObject({ status: 'WON', amount: 21_500 });

  world.games.setNext(3);
  const left = await play('left', 10_000);
  clock.advance(15 * SECOND);
  expect(await take(left.id)).toMatchObject({ status: 'LOST', odds: 3, amount: 0 });
  expect(balance()).toBe(before + 1500);
  const bets = await readItems('/bets?game-vendor=TURBO_GAMES&locale=ru');
  expect(bets).toMatchObject([
    { betType: 'ORDINAR', bet: 10_000, amount: 0, status: 'LOST' },
    { betType: 'ORDINAR', bet: 10_000, amount: 21_500, coefficient: 2.15 },
  ]);
  expect(bets[0]).not.toHaveProperty('outcomes');
});

it('lists available game vendors, and lets a developer set the result of the next round', async () => {
  const { address, play } = await start();
  const { items } = await (await fetch(`${address}/api/game-vendor-settings`)).json();
  expect(items).toContainEqual({ gameVendor: 'TURBO_GAMES', available: true });
  expect(items.filter(({ available }: { available: boolean }) => !available)).toHaveLength(1);

  const decide = async (odds: string) =>
    (await fetch(`${address}/sandbox/games?odds=${odds}`, { method: 'POST' })).status;
  expect([await decide('0'), await decide('')]).toEqual([204, 400]);
  expect(await play('decided', MINIMUM, 10)).toMatchObject({ status: 'LOST', number: 20 });
});
