/*
 * Checks the way from choosing an outcome to a placed bet. `start` prepares a frozen world and a
 * signed-in user, `add` puts outcomes into the basket, and the tests then order bets on the
 * entries that it returned. Between these steps they change odds, matches and money through
 * `world`, so that an order no longer fits the current state.
 */
import type { BasketRecord, EventProbability, Sandbox } from '../..';
import { signIn, startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

/**
 * The outcome type that `add` chooses if a test names no other.
 */
const HOME = 1021;

/** Starts a simulation whose time stands still, and signs in a test user. */
async function start(userIndex = 0) {
  const sandbox = await startTestSandbox({ scenario: 'cases' });
  // Odds must not move between reading an entry and betting on it, unless a test moves them.
  sandbox.world.freeze();
  const { user, request } = signIn(sandbox, userIndex);
  const path = `/accounts/${user.accountId}/basket`;
  const readBasket = async (): Promise<BasketRecord> => (await request(path)).json();
  // The route answers with the whole basket, so the entry is picked out by match and outcome type.
  // It carries the id and the odds of this moment, which later orders send back.
  const add = async (eventId: number, typeId = HOME) => {
    const response = await request(path, 'PATCH', findOdd(sandbox, eventId, typeId));
    const { outcomes }: BasketRecord = await response.json();
    return outcomes.find(isOf(eventId, typeId)) as BasketRecord['outcomes'][number];
  };
  // Tests can take parts such as `world` or `faults` directly, or pass on the whole `sandbox` to
  // `findOdd`.
  return { ...sandbox, sandbox, user, request, path, readBasket, add };
}

const isOf =
  (eventId: number, typeId: number) =>
  ({ probability }: { probability: EventProbability }) =>
    probability.eventId === eventId && probability.outcomeTypeId === typeId;

/**
 * Searches all markets of the match. The result is undefined if the match or the outcome isn't
 * there.
 */
const findOdd = ({ world }: Sandbox, eventId: number, typeId: number) =>
  world
    .probabilities(eventId)
    ?.markets.flatMap(({ probabilities }) => probabilities)
    .find(({ outcomeTypeId }) => outcomeTypeId === typeId);

describe('basket', () => {
  it('keeps chosen outcomes with their current odds until they are removed', async () => {
    const { world, request, path, add, readBasket, sandbox } = await start();
    const first = await add(1002);
    await add(2011);
    // Choosing the same outcome again must not create a second entry.
    expect((await add(1002)).id).toBe(first.id);
    // The choice keeps the form of a real one, so it is refused for its unknown outcome type and
    // not for missing fields.
    const missing = { ...findOdd(sandbox, 1002, HOME), outcomeTypeId: 9999 };
    expect((await request(path, 'PATCH', missing)).status).toBe(400);

    world.setOdd(1002, HOME, 2);
    world.setEventStatus(2011, 'EVENT_CANCELLED');
    // The entries follow the world: the first shows the new odds, and the one of the cancelled
    // match stays in the basket but is settled.
    expect((await readBasket()).outcomes).toMatchObject([
      { maxBet: 10_000_000, probability: { odd: 2, tradingStatus: 'PROBABILITY_TRADING' } },
      { event: { status: 'EVENT_CANCELLED' }, probability: { tradingStatus: 'PROBABILITY_SETTLED' } },
    ]);
    await request(`${path}/${first.id}`, 'DELETE');
    expect((await readBasket()).outcomes).toHaveLength(1);
    await request(path, 'DELETE');
    expect((await readBasket()).outcomes).toEqual([]);
  });

  it("names matches that can't be combined", async () => {
    const { add, readBasket } = await start();
    for (const id of [1001, 2011]) await add(id);
    expect((await readBasket()).dependentEventGroups).toEqual([]);
    await add(2012);
    // Only the matches that exclude each other are named. Match 1001 is in the basket too, but
    // goes with both.
    expect((await readBasket()).dependentEventGroups).toEqual([[2011, 2012]]);
  });
});

describe('bets', () => {
  it('are refused for the first reason that applies, and are placed only once', async () => {
    const { world, user, request, add } = await start();
    // The calls run one after the other. The first two entries belong to the same match, which no
    // bet may combine.
    const [one, sameMatch, over, other] = [
      await add(1002),
      await add(1002, 1022),
      await add(1001),
      await add(1003),
    ];
    // The coefficients come from the entries as they were when added, so a later `setOdd` makes an
    // order outdated. `more` comes last and can replace the stake or the wallet.
    const asked = (outcomes: { id: string; probability: EventProbability }[], more = {}) => ({
      outcomes: outcomes.map(({ id, probability }) => ({ outcomeId: id, coefficient: probability.odd })),
      systemSize: 0,
      bet: 100,
      betType: 'EXPRESS',
      bonusWallet: false,
      ...more,
    });
    const placeBet = async (item: object, saveAny = 'NEVER') => {
      const response = await request('/bets', 'POST', { accountId: user.accountId, saveAny, items: [item] });
      return response.status === 204 ? 'taken' : (await response.json()).errors[0].code;
    };

    user.banned = true;
    // The order has two faults, a banned user and an unknown entry, and the ban must win. Once the
    // ban is lifted, the same order fails because of the entry.
    expect(await placeBet(asked([{ ...one, id: 'gone' }]))).toBe('CLIENT_BETS_BLOCK');
    user.banned = false;
    expect(await placeBet(asked([{ ...one, id: 'gone' }]))).toBe('BETS_OUTCOMES_INEQUALITY');
    expect(await placeBet(asked([one]))).toBe('BETS_SYSTEM_EXPRESS_LOWERING_BOUND');
    // Three faults now exist at once: match 1001 has ended, betting on match 1002 is suspended,
    // and the odds of match 1003 have changed. The next orders combine them in pairs to show which
    // reason is named first.
    world.setEventStatus(1001, 'EVENT_ENDED');
    world.setTradingStatus(1002, 102, 'PROBABILITY_SUSPENDED');
    world.setOdd(1003, HOME, 9);
    expect(await placeBet(asked([one, sameMatch]))).toBe('BETS_HAVE_DEPENDENT_EVENTS');
    expect(await placeBet(asked([one, over]))).toBe('BET_EVENT_UNDEFINED');
    expect(await placeBet(asked([one, other]))).toBe('BET_SUSPENDED');
    world.setTradingStatus(1002, 102, 'PROBABILITY_TRADING');
    expect(await placeBet(asked([one, other]))).toBe('BET_CHANGED_COEFFICIENT');
    // With `PARTLY`, the higher odds are accepted, so the order gets as far as the check of its
    // stake. After the fall to 1.01, the same order is refused because of the odds.
    expect(await placeBet(asked([one, other]), 'PARTLY')).toBe('BETS_AMOUNT_LESS_THAN_ALLOWED');
    world.setOdd(1003, HOME, 1.01);
    expect(await placeBet(asked([one, other]), 'PARTLY')).toBe('BET_CHANGED_COEFFICIENT');
    // The stake is one more than the `maxBet` of 10,000,000 in the basket, although the balance
    // would cover it.
    expect(await placeBet(asked([one, other], { bet: 10_000_001 }), 'ALWAYS')).toBe('BETS_PAY_MAX_EXCEEDED');

    // Leaves a balance of 100,000 and a bonus of 50,000. A stake of 100,001 is therefore too much
    // for either, while 100,000 uses up the balance and leaves the bonus untouched.
    world.moveMoney(user.accountId, { balance: -12_400_000, bonus: -200_000 });
    const stake = { bet: 100_001 };
    expect(await placeBet(asked([one, other], stake), 'ALWAYS')).toBe('BETS_INSUFFICIENT_BALANCE');
    const fromBonus = { ...stake, bonusWallet: true };
    expect(await placeBet(asked([one, other], fromBonus), 'ALWAYS')).toBe('BETS_INSUFFICIENT_BONUS_BALANCE');
    expect(await placeBet(asked([one, other], { bet: 100_000 }), 'ALWAYS')).toBe('taken');
    expect(world.account(user.accountId)).toMatchObject({ balance: 0, bonus: 50_000 });
    // The placed bet took its entries out of the basket, so sending the order again can't place it
    // twice.
    expect(await placeBet(asked([one, other]), 'ALWAYS')).toBe('BETS_OUTCOMES_INEQUALITY');
  });

  it('leave entries without a stake in the basket', async () => {
    const { world, user, request, add, readBasket, sandbox } = await start();
    const [staked, spared] = [await add(1002), await add(1003)];
    const single = (outcome: object, bet: number) => ({
      outcomes: [outcome],
      systemSize: 0,
      bet,
      betType: 'ORDINAR',
      bonusWallet: false,
    });
    const placeBets = (...items: object[]) =>
      request('/bets', 'POST', { accountId: user.accountId, saveAny: 'ALWAYS', items });
    const entry = ({ id, probability }: typeof staked) => ({ outcomeId: id, coefficient: probability.odd });
    // An item with a stake of 0 is valid but isn't placed, and its entry remains.
    expect((await placeBets(single(entry(staked), 5000), single(entry(spared), 0))).status).toBe(204);
    expect((await readBasket()).outcomes.map(({ id }) => id)).toEqual([spared.id]);

    // A quick bet names the outcome itself and needs no basket entry. The coefficient of 1 needn't
    // match the real odds, because `saveAny` is `ALWAYS`.
    const quick = { outcomeCompositeId: findOdd(sandbox, 1003, HOME), coefficient: 1 };
    expect((await placeBets(single(quick, 5000))).status).toBe(204);
    expect(world.bookmaker.bets(user.accountId)).toHaveLength(2);
    world.setEventStatus(1003, 'EVENT_ENDED');
    const late = await placeBets(single(quick, 5000));
    expect((await late.json()).errors[0].code).toBe('BET_EVENT_UNDEFINED');
    // Stakes are whole numbers from 0 up, so a negative one and a fraction are refused.
    expect((await placeBets(single(quick, -5000))).status).toBe(400);
    expect((await placeBets(single(quick, 0.5))).status).toBe(400);
  });

  it.each([{ cut: true }, { hangUp: true }])('are placed even if the response is lost: %j', async (loss) => {
    const { world, faults, user, request, add, readBasket } = await start();
    const { id, probability } = await add(1002);
    const item = {
      outcomes: [{ outcomeId: id, coefficient: probability.odd }],
      ...{ systemSize: 0, bet: 5000, betType: 'ORDINAR', bonusWallet: false },
    };
    const order = { accountId: user.accountId, saveAny: 'ALWAYS', items: [item] };
    // The fault applies once, so the second order at the end gets a real answer.
    faults.add({ path: '/api/bets', method: 'POST', ...loss, times: 1 });
    // Reading the body is part of the attempt, so the promise also rejects if the connection
    // breaks after the headers.
    const pending = request('/bets', 'POST', order).then((response) => response.text());
    await expect(pending).rejects.toThrow();
    expect((await readBasket()).outcomes).toEqual([]);
    // The stake of 5,000 has left the balance of 12,500,000. The repeated order is then refused,
    // because its entry is gone from the basket.
    expect(world.account(user.accountId)?.balance).toBe(12_495_000);
    expect((await request('/bets', 'POST', order)).status).toBe(400);
  });
});
