import { createWorld, type EventRecord, type World, type WorldChange } from './index';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOME_HANDICAP = 1041;
const NEXT_GOAL = 118;
const TOTAL_OF_SET = 191;
const saturday = Date.UTC(2026, 5, 13, 12);

function oddsOf(event: EventRecord, marketId: number): number[] {
  const market = event.probabilities?.markets.find((one) => one.marketId === marketId);
  return (market?.probabilities ?? []).map(({ odd }) => odd);
}

const marginOf = (odds: number[]) => odds.reduce((sum, odd) => sum + 1 / odd, 0) - 1;

function openEvent(world: World, id: number): EventRecord {
  const event = world.event(id, 'en');
  if (!event) throw new Error(`no event ${id}`);
  return event;
}

describe('full world', () => {
  it('is the same after a restart, regardless of clock steps and earlier requests', () => {
    const running = createWorld({ seed: 5, now: saturday - 200 * MINUTE, calendar: 'full' });
    const readTopEvents = (world: World) =>
      world.events({ top: true }, 'en').map(({ id }) => openEvent(world, id).probabilities);
    for (const step of [1, 7 * SECOND, 90 * MINUTE, 700, 109 * MINUTE]) {
      running.advanceTo(running.now() + step);
      readTopEvents(running);
    }
    while (running.now() < saturday) running.advanceTo(Math.min(saturday, running.now() + 1300));
    const restarted = createWorld({ seed: 5, now: saturday, calendar: 'full' });

    const readEvents = (world: World) =>
      world.events({}, 'en').map(({ probabilities, ...event }) => [event, probabilities?.markets]);
    expect(readEvents(running)).toEqual(readEvents(restarted));
    const [before, after] = [readTopEvents(running), readTopEvents(restarted)];
    expect(before.map((odds) => odds?.markets)).toEqual(after.map((odds) => odds?.markets));
    before.forEach((odds, index) => {
      expect(after[index]?.version ?? 0).toBeGreaterThanOrEqual(odds?.version ?? 0);
    });
  });

  it('has enough matches of each kind at any hour', () => {
    for (let hour = 0; hour < 24; hour += 3) {
      const world = createWorld({ seed: hour, now: saturday + hour * 61 * MINUTE, calendar: 'full' });
      const football = { sportIds: [100] };
      expect(world.events({ ...football, live: true }, 'ru').length).toBeGreaterThanOrEqual(12);
      expect(world.events({ ...football, live: false }, 'ru').length).toBeGreaterThanOrEqual(40);
      const [tennis, basketball, hockey, volleyball, tableTennis] = [101, 102, 103, 104, 110];
      const live = new Set(world.events({ live: true }, 'ru').map(({ tournament }) => tournament.sportId));
      expect([...live]).toEqual(
        expect.arrayContaining([tennis, basketball, hockey, volleyball, tableTennis]),
      );
      const top = world.events({ top: true }, 'ru');
      expect(top.length).toBeGreaterThanOrEqual(10);
      expect(new Set(top.map(({ tournament }) => tournament.sportId)).size).toBeGreaterThanOrEqual(3);

      const busy = world.events({}, 'ru').flatMap(({ competitors }) => competitors.map(({ id }) => id));
      expect(new Set(busy).size).toBe(busy.length);

      const favourites = { ids: world.users()[0]?.favouriteEventIds ?? [] };
      const statuses = [...world.events({}, 'ru'), ...world.events(favourites, 'ru')].map(
        ({ status }) => status,
      );
      expect(new Set(statuses).size).toBe(10);
    }
  });

  it('computes all markets of a match consistently, and always with a profit for the house', () => {
    const world = createWorld({ seed: 9, now: saturday, calendar: 'full' });
    for (const event of world.events({}, 'en')) {
      for (const { marketId, probabilities } of event.probabilities?.markets ?? []) {
        const lines = new Set(probabilities.map(({ parameters }) => parameters[0]?.value.replace('-', '')));
        for (const line of marketId === 108 ? [] : lines) {
          const odds = probabilities
            .filter(({ parameters }) => parameters[0]?.value.replace('-', '') === line)
            .map(({ odd }) => odd);
          // More than three odds belong to two handicaps, such as 1.5 and -1.5. Users can bet on each handicap
          // separately, so the bookmaker must make a profit with each.
          const bets = odds.length > 3 ? 2 : 1;
          expect(marginOf(odds) + 1).toBeGreaterThan(1.035 * bets);
          expect(marginOf(odds) + 1).toBeLessThan(1.085 * bets);
        }
      }
      const [home = 0] = oddsOf(event, 102);
      const [, , drawOrAway = 0] = oddsOf(event, 108);
      if (home === 0) continue;
      expect(marginOf([home, drawOrAway])).toBeGreaterThan(0);
      const byHalf = event.probabilities?.markets
        .find(({ marketId }) => marketId === 104)
        ?.probabilities.find(
          (own) => own.outcomeTypeId === HOME_HANDICAP && own.parameters[0]?.value === '-0.5',
        );
      if (byHalf && home < 5) expect(Math.abs(byHalf.odd / home - 1)).toBeLessThan(0.1);
    }
  });

  it('has no market in which a player can bet on all outcomes and win', () => {
    const world = createWorld({ seed: 9, now: saturday, calendar: 'full' });
    /** Markets in which exactly one outcome wins. */
    const decisive = [102, 105, 109, 110, 115, 116, 118, 120, 121, 122, 130, 210, 520];
    for (const { id } of world.events({ top: true }, 'en')) {
      for (const marketId of decisive) {
        const odds = oddsOf(openEvent(world, id), marketId);
        if (odds.length > 0) expect([marketId, marginOf(odds) > 0]).toEqual([marketId, true]);
      }
    }
  });

  it('has no total of which a player can bet on both sides and win, and none twice', () => {
    const totals = [101, 107, 140, 141, 162, 164, 165, 172, 181];
    for (let hour = 0; hour < 4; hour += 1) {
      const world = createWorld({ seed: hour, now: saturday + hour * 61 * MINUTE, calendar: 'full' });
      for (const { id } of world.events({ live: true, sportIds: [100, 102, 103, 126] }, 'en')) {
        for (const { marketId, probabilities } of openEvent(world, id).probabilities?.markets ?? []) {
          if (!totals.includes(marketId)) continue;
          const odds = new Map<string, number[]>();
          for (const { parameters, odd } of probabilities) {
            const line = parameters.map(({ value }) => value).join(' ');
            odds.set(line, [...(odds.get(line) ?? []), odd]);
          }
          const complete = [...odds.values()].filter(({ length }) => length === 2);
          for (const pair of complete) expect(marginOf(pair)).toBeGreaterThan(0);
          if (marketId === 101) expect(new Set(complete.map(String)).size).toBe(complete.length);
        }
      }
    }
  });

  it('offers no outcome that is already decided', () => {
    const world = createWorld({ seed: 9, now: saturday, calendar: 'full' });
    const [tableTennis, cyberFootball] = [110, 126];
    const numbersOf = (event: EventRecord, marketId: number, parameter: string) =>
      (event.probabilities?.markets ?? [])
        .flatMap((market) => (market.marketId === marketId ? market.probabilities : []))
        .map(({ parameters }) => Number(parameters.find(({ type }) => type === parameter)?.value));
    const statistic = ({ statistics }: EventRecord, name: string) =>
      statistics.find(({ code }) => code === name)?.value ?? '';
    const scoreOf = (text = '') => text.split(':').map(Number);
    const seen = { goals: 0, totals: 0 };
    for (let step = 0; step < 150; step += 1) {
      world.advanceTo(world.now() + 7 * SECOND);
      for (const { id } of world.events({ live: true, sportIds: [cyberFootball] }, 'en')) {
        const event = openEvent(world, id);
        const [home = 0, away = 0] = scoreOf(statistic(event, 'score'));
        for (const goal of numbersOf(event, NEXT_GOAL, 'PARAMETER_GOAL_NUMBER')) {
          expect(goal).toBe(home + away + 1);
          seen.goals += 1;
        }
      }
      for (const { id } of world.events({ live: true, sportIds: [tableTennis] }, 'en')) {
        const event = openEvent(world, id);
        const sets = statistic(event, 'scores_by_periods').split(', ');
        const [home = 0, away = 0] = scoreOf(sets.at(-1));
        // A set is won by 11 points and a lead of two, so at least this many more points will be played.
        const missing = Math.max(11 - Math.max(home, away), 2 - Math.abs(home - away), 0);
        const setNumbers = numbersOf(event, TOTAL_OF_SET, 'PARAMETER_SET_NUMBER');
        numbersOf(event, TOTAL_OF_SET, 'PARAMETER_VALUE').forEach((total, index) => {
          if (setNumbers[index] !== sets.length) return;
          expect(total).toBeGreaterThan(home + away + missing);
          seen.totals += 1;
        });
      }
    }
    expect(seen.goals).toBeGreaterThan(100);
    expect(seen.totals).toBeGreaterThan(100);
  });

  it("increases an event's version exactly when its odds change", () => {
    const world = createWorld({ seed: 3, now: saturday, calendar: 'full' });
    let before = new Map(world.events({}, 'en').map((event) => [event.id, event]));
    const seen = { moved: 0, still: 0 };
    for (let second = 0; second < 30; second += 1) {
      world.advanceTo(world.now() + SECOND);
      const after = new Map(world.events({}, 'en').map((event) => [event.id, event]));
      for (const [id, event] of after) {
        const old = before.get(id)?.probabilities;
        if (!old || !event.probabilities) continue;
        const moved = JSON.stringify(old.markets) !== JSON.stringify(event.probabilities.markets);
        if (moved) expect(event.probabilities.version).toBeGreaterThan(old.version);
        else expect(event.probabilities).toEqual(old);
        seen[moved ? 'moved' : 'still'] += 1;
      }
      before = after;
    }
    expect(seen.moved).toBeGreaterThan(500);
    expect(seen.still).toBeGreaterThan(seen.moved);
  });
});

describe('quiet world', () => {
  const start = () => createWorld({ seed: 1, now: saturday, calendar: 'quiet' });

  it('starts with the same scores and odds at any time and with any seed', () => {
    const shown = (world: World) =>
      world
        .events({}, 'en')
        .map((event) => [event.competitors, event.status, event.statistics, event.probabilities?.markets]);
    const later = createWorld({ seed: 2, now: saturday + 123_456_789, calendar: 'quiet' });
    expect(shown(later)).toEqual(shown(start()));
  });

  it('announces, starts and ends a match, then announces the next', () => {
    const world = start();
    const changes: WorldChange[] = [];
    world.subscribe((change) => changes.push(change));
    expect(openEvent(world, 2004)).toMatchObject({ live: false, status: 'EVENT_OPEN', statistics: [] });

    world.advanceTo(saturday + 10 * MINUTE);
    expect(changes).toContainEqual({ kind: 'event', eventId: 2004 });
    expect(openEvent(world, 2004)).toMatchObject({ live: true, status: 'EVENT_TRADING' });
    expect(openEvent(world, 2004).statistics).toContainEqual({ code: 'score', value: '0:0' });
    expect(world.events({ live: false }, 'en').map(({ id }) => id)).toContain(3004);

    world.advanceTo(saturday + 130 * MINUTE);
    expect(openEvent(world, 2004)).toMatchObject({ status: 'EVENT_ENDED', probabilities: null });
    expect(world.events({}, 'en').map(({ id }) => id)).not.toContain(2004);
    expect(world.events({ ids: [2004] }, 'en')).toHaveLength(1);
  });

  it('changes only by the actions of a test while it is frozen', () => {
    const world = start();
    world.freeze();
    const before = world.events({}, 'en');
    world.advanceTo(saturday + 60 * MINUTE);
    expect(world.events({}, 'en')).toEqual(before);

    const changes: WorldChange[] = [];
    world.subscribe((change) => changes.push(change));
    const old = openEvent(world, 1001);
    const [over] = old.probabilities?.markets.find(({ marketId }) => marketId === 101)?.probabilities ?? [];
    if (!over) throw new Error('no total');
    world.setOdd(1001, over.outcomeTypeId, 7.77, over.parameters);

    const after = openEvent(world, 1001);
    expect(oddsOf(after, 101)).toEqual([7.77, ...oddsOf(old, 101).slice(1)]);
    expect(after.probabilities?.version).toBeGreaterThan(old.probabilities?.version ?? 0);
    expect(changes).toEqual([{ kind: 'probabilities', eventId: 1001, marketIds: [101] }]);
    expect(world.events({}, 'en').filter(({ id }) => id !== 1001)).toEqual(
      before.filter(({ id }) => id !== 1001),
    );
  });
});

describe('controls for tests', () => {
  it('can change odds that event lists leave out, and resume a suspended match', () => {
    const world = createWorld({ seed: 1, now: saturday, calendar: 'quiet' });
    world.freeze();
    const bothScore = 1101;
    world.setOdd(1002, bothScore, 3.33);
    expect(oddsOf(openEvent(world, 1002), 110)[0]).toBe(3.33);
    world.setTradingStatus(1002, 110, 'PROBABILITY_SUSPENDED');
    expect(
      openEvent(world, 1002).probabilities?.markets.find(({ marketId }) => marketId === 110)?.probabilities,
    ).toContainEqual(expect.objectContaining({ odd: 3.33, tradingStatus: 'PROBABILITY_SUSPENDED' }));

    const listed = () => world.events({}, 'en').map(({ id }) => id);
    world.setEventStatus(1002, 'EVENT_CANCELLED');
    expect(openEvent(world, 1002).probabilities).toBeNull();
    expect(listed()).not.toContain(1002);
    world.setEventStatus(1002, 'EVENT_TRADING');
    expect(listed()).toContain(1002);
    expect(oddsOf(openEvent(world, 1002), 110)[0]).toBe(3.33);
  });
});

describe('world with one match of each kind', () => {
  const world = createWorld({ seed: 1, now: saturday, calendar: 'cases' });
  const statistic = (id: number, code: string) =>
    openEvent(world, id).statistics.find((item) => item.code === code)?.value;
  const marketsOf = (id: number) => openEvent(world, id).probabilities?.markets.length;

  it.each([
    [1001, 'EVENT_TRADING'],
    [1004, 'EVENT_SUSPENDED'],
    [1005, 'EVENT_INTERRUPTED'],
    [1006, 'EVENT_POSTPONED'],
    [1007, 'EVENT_CANCELLED'],
    [1008, 'EVENT_RETIRED'],
    [1009, 'EVENT_CLOSED'],
    [1010, 'EVENT_ENDED'],
    [2012, 'EVENT_PLANNING'],
    [2013, 'EVENT_OPEN'],
  ])('keeps match %i in "%s"', (id, status) => {
    expect(openEvent(world, id).status).toBe(status);
  });

  it('has a match of each kind under its documented id', () => {
    expect(marketsOf(1002)).toBeGreaterThanOrEqual(200);
    expect(statistic(1003, 'add_minutes')).toBe('2');
    expect(marketsOf(2014)).toBe(2);
    expect(openEvent(world, 2014)).toMatchObject({ sources: [], homeCompetitorIds: [expect.any(Number)] });
    expect(statistic(1015, 'scores_by_periods')?.split(', ')).toHaveLength(3);
    expect(openEvent(world, 1016).homeCompetitorIds).toHaveLength(2);
    expect(statistic(1017, 'match_phase')).toBe('22');
    expect([statistic(1010, 'match_phase'), statistic(1010, 'current_time')]).toEqual(['53', undefined]);
    expect(statistic(1018, 'score')).toMatch(/^1\d\d:1\d\d$/);
    expect(world.eventStatistics(1019)?.homeStatistics).toMatchObject({ score: 1, gameScore: 40 });
    expect(openEvent(world, 2021)).toMatchObject({ live: false, homeCompetitorIds: [] });
    expect(statistic(1022, 'scores_by_periods')).toMatch(/^6:7\(6\), /);
  });

  it('lets match 2011 go live without a change of status', () => {
    const later = createWorld({ seed: 1, now: saturday, calendar: 'cases' });
    expect(openEvent(later, 2011)).toMatchObject({ live: false, status: 'EVENT_TRADING' });
    later.advanceTo(saturday + 2 * MINUTE);
    expect(openEvent(later, 2011)).toMatchObject({ live: true, status: 'EVENT_TRADING' });
  });

  it('ends the broadcast of match 1002 at half-time', () => {
    const later = createWorld({ seed: 1, now: saturday, calendar: 'cases' });
    expect(later.hasBroadcast(1002)).toBe(true);
    later.advanceTo(saturday + 45 * MINUTE);
    expect(openEvent(later, 1002).live).toBe(true);
    expect(later.hasBroadcast(1002)).toBe(false);
  });
});
