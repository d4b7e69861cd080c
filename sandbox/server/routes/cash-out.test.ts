import type { BetPrice } from '../..';
import { openUpdates, signIn, startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

const HOME = 1021;

/** Starts a simulation whose time stands still, in which Almaty leads 2:1 and Oslo leads 1:0. */
async function start() {
  const sandbox = await startTestSandbox();
  const { world } = sandbox;
  world.freeze();
  world.setOdd(1001, HOME, 1.5);
  world.setOdd(1002, HOME, 3);
  const { user, headers, request } = signIn(sandbox);
  const { accountId } = user;
  const bet = (stake: number, eventIds: number[], more = {}) => {
    const outcomes = eventIds.map((eventId) => ({
      odd: eventId === 1001 ? 1.5 : 3,
      choice: { eventId, outcomeTypeId: HOME, parameters: [] },
    }));
    const type = eventIds.length > 1 ? 'EXPRESS' : 'ORDINAR';
    const item = { type, systemSize: 0, stake, fromBonus: false, outcomes, ...more } as const;
    expect(world.bookmaker.placeBet(accountId, { items: [item], saveAny: 'NEVER' })).toBeUndefined();
    return world.bookmaker.bets(accountId)[0]?.id ?? '';
  };
  const sell = async (betId: string, cashoutAmount: number, change = {}) => {
    const response = await request('/bets/sale', 'POST', { accountId, betId, cashoutAmount, ...change });
    const { errors } = await response.json();
    return errors ? errors[0].code : 'sold';
  };
  const follow = async () => {
    const next = await openUpdates(sandbox, `account-id=${accountId}`, '/bets/cashout-updates', headers);
    return async (): Promise<BetPrice> => JSON.parse((await next()) ?? '{}').cashoutUpdate;
  };
  return { ...sandbox, sandbox, accountId, request, bet, sell, follow };
}

describe('cash-out price of a running bet', () => {
  it('changes with its matches, and is missing while one of them is suspended', async () => {
    const { world, bet, follow, address } = await start();
    const betId = bet(100_000, [1001, 1002]);
    const next = await follow();
    expect(await next()).toMatchObject({ betId, amount: 95_000, outdated: false });
    world.setOdd(1002, HOME, 2);
    expect(await next()).toMatchObject({ amount: 142_500 });

    world.setEventStatus(1001, 'EVENT_SUSPENDED');
    expect(await next()).toMatchObject({ betId, outdated: true });
    world.setEventStatus(1001, 'EVENT_ENDED');
    const newcomer = bet(10_000, [1002], { outcomes: [{ odd: 2, choice: choiceOf(1002) }] });
    expect(await next()).toMatchObject({ betId: newcomer, amount: 9_500 });
    // The first outcome has won at odds of 1.5, and the odds of the second have fallen from 3 to 2. Each of these
    // raises the cash-out price by half, from 95,000 to 213,750 in total.
    expect(await next()).toMatchObject({ betId, amount: 213_750, outdated: false });
    world.setEventStatus(1002, 'EVENT_CANCELLED');
    expect([(await next()).outdated, (await next()).outdated]).toEqual([true, true]);
    expect((await fetch(`${address}/api/bets/cashout-updates?account-id=1`)).status).toBe(401);
  });
});

describe('cash-out', () => {
  it('is refused for the first reason that applies', async () => {
    const { world, clock, sandbox, bet, sell, follow } = await start();
    const betId = bet(100_000, [1002]);
    await follow();
    const stranger = signIn(sandbox, 1).user.accountId;
    expect(await sell(betId, 95_000, { accountId: stranger })).toBe('CLIENT_INVALID_ACCOUNT');
    expect(await sell('unknown', 95_000)).toBe('CLIENT_INVALID_ACCOUNT');
    expect(await sell(bet(10_000, [1002], { fromBonus: true }), 9_500)).toBe('CASHOUT_NOT_ALLOWED');
    world.setTradingStatus(1002, 102, 'PROBABILITY_SUSPENDED');
    expect(await sell(betId, 95_000)).toBe('CASHOUT_NOT_AVAILABLE');
    world.setTradingStatus(1002, 102, 'PROBABILITY_TRADING');
    expect(await sell(betId, 95_001)).toBe('INCORRECT_CASHOUT_AMOUNT');
    world.setOdd(1002, HOME, 2.5);
    clock.advance(10_000);
    expect(await sell(betId, 95_000)).toBe('INCORRECT_CASHOUT_AMOUNT');
  });

  it('pays a recent price once, even if the response is lost', async () => {
    const { world, clock, faults, accountId, request, bet, sell, follow } = await start();
    const betId = bet(100_000, [1002]);
    const before = world.account(accountId)?.balance ?? 0;
    await follow();
    clock.advance(60_000);
    world.setOdd(1002, HOME, 2.5);
    clock.advance(9_000);
    faults.add({ path: '/api/bets/sale', cut: true, times: 1 });
    await expect(sell(betId, 95_000)).rejects.toThrow();
    expect(await sell(betId, 95_000)).toBe('CASHOUT_NOT_AVAILABLE');
    const { items } = await (await request('/bets?status=SOLD')).json();
    expect(items).toMatchObject([{ id: betId, amount: 95_000 }]);
    expect(world.account(accountId)?.balance).toBe(before + 95_000);
    world.setEventStatus(1002, 'EVENT_ENDED');
    expect(world.account(accountId)?.balance).toBe(before + 95_000);
  });
});

const choiceOf = (eventId: number) => ({ eventId, outcomeTypeId: HOME, parameters: [] });
