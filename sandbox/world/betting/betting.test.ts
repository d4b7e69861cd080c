import {
  type Bet,
  type BetLeg,
  type BetOrderItem,
  type BetPrice,
  type BetType,
  type CalendarName,
  createWorld,
  type EventProbability,
  reference,
  type World,
} from '..';

const MINUTE = 60_000;
const saturday = Date.UTC(2026, 5, 13, 12);

const start = (calendar: CalendarName) => createWorld({ seed: 9, now: saturday, calendar });

function addRichUser(world: World): string {
  const { accountId } = world.addUser('rich', 'enough');
  world.moveMoney(accountId, { balance: 100_000_000_000, bonus: 100_000_000 });
  return accountId;
}

const bet = (odds: readonly EventProbability[], stake: number, more: Partial<BetOrderItem> = {}) => ({
  type: 'ORDINAR' as BetType,
  systemSize: 0,
  stake,
  fromBonus: false,
  outcomes: odds.map((odd) => ({ odd: odd.odd, choice: odd })),
  ...more,
});

function placeBet(world: World, accountId: string, items: BetOrderItem[]): void {
  expect(world.bookmaker.placeBet(accountId, { items, saveAny: 'NEVER' })).toBeUndefined();
}

/**
 * Plays one round of the lottery and two of the crash game. In the first round of the crash game, the player cashes out
 * after a few seconds. In the second one, the player never does.
 */
function playGames(world: World, accountId: string, round: number): void {
  const { games } = world;
  const order = { vendor: 'TURBO_GAMES', stake: 5003 + 11 * round } as const;
  games.play(accountId, { ...order, id: `draw ${round}`, choice: round % 2 ? 10 : 2 });
  games.play(accountId, { ...order, id: `flight ${round}` });
  games.play(accountId, { ...order, id: `left ${round}` });
  world.advanceTo(world.now() + 1234 + 97 * round);
  games.take(accountId, `flight ${round}`);
  games.take(accountId, `flight ${round}`);
}

/** Cashes out every third bet for which this is possible, and expects a second cash-out of the same bet to fail. */
function sellSome({ bookmaker }: World, accountId: string): void {
  const prices: BetPrice[] = [];
  bookmaker.watchPrices(accountId, (price) => prices.push(price))();
  for (const [place, { betId, amount }] of prices.entries()) {
    if (place % 3 > 0) continue;
    expect(bookmaker.buyBack(accountId, betId, amount)).toBeUndefined();
    expect(bookmaker.buyBack(accountId, betId, amount)).toBe('CASHOUT_NOT_AVAILABLE');
  }
}

const oddsOf = (world: World, eventId: number): EventProbability[] =>
  world.probabilities(eventId)?.markets.flatMap(({ probabilities }) => probabilities) ?? [];

const virtualMarkets = reference
  .virtualCategories('en')
  .flatMap(({ orderedVirtualMarkets }) => orderedVirtualMarkets);

/**
 * Returns the name of the group to which an outcome belongs. Exactly one outcome of each group wins, such as over 2.5
 * or under 2.5.
 */
function groupOf({ eventId, virtualMarketId, outcomeTypeId, parameters }: BetLeg): string {
  const { outcomesGroup } = virtualMarkets.find(({ id }) => id === virtualMarketId) ?? {};
  // In handicap markets (template "H2Template"), "home -1.5" and "away +1.5" belong to the same group. Change the sign
  // for the home team, whose outcome type ids end with 1, so that both get the same group name.
  const hasOppositeSign = /H2/.test(outcomesGroup?.renderTemplateId ?? '') && outcomeTypeId % 10 === 1;
  const lines = parameters
    .filter(({ type }) => !/EXACT|SCORE|MARGIN/.test(type))
    .map(({ type, value }) => `${type} ${hasOppositeSign ? -value : value}`);
  return [eventId, outcomesGroup?.name, virtualMarketId, ...lines].join(' ');
}

describe('results', () => {
  it.each<CalendarName>(['full', 'cases'])(
    'give each market of the "%s" world exactly one winner, or return all stakes',
    (name) => {
      const world = start(name);
      const account = addRichUser(world);
      const events = world.events({}, 'en').filter(({ status }) => status === 'EVENT_TRADING');
      const kinds = new Map(events.map((event) => [event.tournament.sportId, event]));
      const fight = world.events({ sportIds: [107] }, 'en').slice(0, 1);
      const chosen = new Set([...events.filter(({ top }) => top), ...kinds.values(), ...fight]);
      const odds = [...chosen].flatMap(({ id }) => oddsOf(world, id));
      placeBet(
        world,
        account,
        odds.map((odd) => bet([odd], 5000)),
      );
      for (let hour = 0; hour < 30; hour += 1) world.advanceTo(world.now() + 60 * MINUTE);

      const groups = new Map<string, Bet[]>();
      for (const settled of world.bookmaker.bets(account)) {
        const group = groupOf(settled.legs[0] as BetLeg);
        groups.set(group, [...(groups.get(group) ?? []), settled]);
      }
      const unexpected = [...groups].flatMap(([group, bets]) => {
        const won = bets.filter(({ status }) => status === 'WON').length;
        // In the market "Double chance", each bet covers two of the three possible results, so at most one bet loses.
        const isOfTwo = /Double chance/.test(group) && won >= bets.length - 1;
        const isMarginOfDraw = /Winning margin/.test(group) && won === 0;
        const isReturned = bets.every(({ status }) => status === 'RETURNED');
        return bets.length === 1 || won === 1 || isOfTwo || isMarginOfDraw || isReturned
          ? []
          : `${group}: ${won} of ${bets.length}`;
      });
      expect(unexpected).toEqual([]);
      expect(groups.size).toBeGreaterThan(300);
    },
  );

  it('of a race pay bets on its first runners, who also come first in the list of results', () => {
    const world = start('cases');
    const account = addRichUser(world);
    placeBet(
      world,
      account,
      oddsOf(world, 2021).map((odd) => bet([odd], 5000)),
    );
    world.advanceTo(world.now() + 15 * MINUTE);
    const won = world.bookmaker.bets(account).filter(({ status }) => status === 'WON');
    const winnersOf = (marketId: number) =>
      won
        .flatMap(({ legs }) => legs)
        .filter(({ outcomeTypeId }) => outcomeTypeId === marketId * 10 + 1)
        .map(({ parameters: [runner] }) => world.competitor(Number(runner?.value))?.names.en);
    const finish = world.results.record(2021, 'en')?.competitors.map(({ name }) => name) ?? [];
    expect(winnersOf(540)).toEqual(finish.slice(0, 1));
    expect(winnersOf(541).sort()).toEqual(finish.slice(0, 3).sort());
  });
});

describe('bets', () => {
  /**
   * Starts a simulation whose time stands still, in which Almaty leads 2:1, Oslo leads 1:0 and Lyon is level at 0:0.
   */
  function startFrozen() {
    const world = createWorld({ seed: 1, now: saturday, calendar: 'quiet' });
    world.freeze();
    world.setOdd(1001, 1021, 1.5);
    world.setOdd(1002, 1021, 2);
    world.setOdd(1003, 1022, 2.5);
    world.setOdd(1003, 1021, 2.5);
    const find = (eventId: number, typeId: number) =>
      oddsOf(world, eventId).find(({ outcomeTypeId }) => outcomeTypeId === typeId) as EventProbability;
    const won = [find(1001, 1021), find(1002, 1021), find(1003, 1022)] as const;
    return { world, won, lost: find(1003, 1021) };
  }
  type Start = ReturnType<typeof startFrozen>;
  const system = { type: 'SYSTEM', systemSize: 2 } as const;

  it.each<[name: string, item: (start: Start) => BetOrderItem, status: Bet['status'], amount: number]>([
    ['a single bet', ({ won }) => bet([won[2]], 100_000), 'WON', 250_000],
    ['a lost single bet', ({ lost }) => bet([lost], 100_000), 'LOST', 0],
    [
      'a bet from the bonus balance',
      ({ won }) => bet([won[2]], 100_000, { fromBonus: true }),
      'WON',
      150_000,
    ],
    ['an accumulator', ({ won }) => bet(won, 10_000, { type: 'EXPRESS' }), 'WON', 75_000],
    ['a system whose outcomes have all won', ({ won }) => bet(won, 30_000, system), 'WON', 117_500],
    [
      'a system with one lost outcome',
      ({ won, lost }) => bet([won[0], won[1], lost], 30_000, system),
      'WON',
      30_000,
    ],
  ])('pay %s correctly', (_, item, status, amount) => {
    const started = startFrozen();
    const { world } = started;
    const account = addRichUser(world);
    placeBet(world, account, [item(started)]);
    const before = world.account(account)?.balance ?? 0;
    for (const id of [1001, 1002, 1003]) world.setEventStatus(id, 'EVENT_ENDED');
    expect(world.bookmaker.bets(account)).toMatchObject([{ status, amount }]);
    expect((world.account(account)?.balance ?? 0) - before).toBe(amount);
  });

  it('return stakes on cancelled matches to the balance or bonus they came from', () => {
    const { world, won } = startFrozen();
    const account = addRichUser(world);
    const before = { ...world.account(account) };
    placeBet(world, account, [bet([won[0]], 7000), bet([won[0]], 9000, { fromBonus: true })]);
    placeBet(world, account, [bet([won[0], won[1]], 10_000, { type: 'EXPRESS' })]);
    world.setEventStatus(1001, 'EVENT_CANCELLED');
    world.setEventStatus(1002, 'EVENT_ENDED');
    expect(world.account(account)).toMatchObject({
      balance: (before.balance ?? 0) + 10_000,
      bonus: before.bonus,
    });
  });

  it('change the balance by exactly their stakes and wins, over hundreds of bets', () => {
    const world = start('full');
    const account = addRichUser(world);
    const { balance = 0, bonus = 0 } = world.account(account) ?? {};
    const lastNotification = { balance, moves: 0 };
    world.watchAccount(account, () => {
      lastNotification.balance = world.account(account)?.balance ?? 0;
      lastNotification.moves += 1;
    });
    for (let round = 0; round < 60; round += 1) {
      const open = world
        .events({ live: true }, 'en')
        .filter(({ status }) => status === 'EVENT_TRADING')
        .slice(round % 7, (round % 7) + 15);
      const odds = open.flatMap(({ id }, index) => {
        const all = oddsOf(world, id);
        return all[(round * 37 + index * 7) % all.length] ?? [];
      });
      placeBet(world, account, [
        ...odds.slice(0, 8).map((odd, index) => bet([odd], 5000 + 37 * index, { fromBonus: index === 7 })),
        bet(odds.slice(8, 11), 5100 + round, { type: 'EXPRESS' }),
        bet(odds.slice(11, 15), 6001 + round, { type: 'SYSTEM', systemSize: 2 + (round % 2) }),
      ]);
      playGames(world, account, round);
      world.advanceTo(world.now() + 4 * MINUTE + round * 1000);
      if (round % 5 === 0) sellSome(world, account);
    }
    for (let hour = 0; hour < 6; hour += 1) world.advanceTo(world.now() + 60 * MINUTE);

    const bets = world.bookmaker.bets(account);
    expect(bets).toHaveLength(780);
    expect(new Set(bets.map(({ status }) => status))).toEqual(new Set(['WON', 'LOST', 'RETURNED', 'SOLD']));
    const paid = (ofBonus: boolean, field: 'stake' | 'amount') =>
      bets.reduce((sum, one) => sum + (one.fromBonus === ofBonus ? one[field] : 0), 0);
    const returned = bets
      .filter(({ fromBonus, status }) => fromBonus && status === 'RETURNED')
      .reduce((sum, { stake }) => sum + stake, 0);
    const won = paid(false, 'amount') + paid(true, 'amount') - returned;
    expect(world.account(account)).toMatchObject({
      balance: balance - paid(false, 'stake') + won,
      bonus: bonus - paid(true, 'stake') + returned,
    });
    expect(lastNotification.balance).toBe(world.account(account)?.balance);
    // With realistic odds, a user who places hundreds of bets wins back roughly the sum of the stakes.
    expect(won / paid(false, 'stake')).toBeGreaterThan(0.5);
    expect(won / paid(false, 'stake')).toBeLessThan(1.3);
  });
});
