import { createWorld, type EventRecord, type World, type WorldChange } from './index';
import { outcomeTypes } from './odds/outcome-types';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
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

describe('a lively world', () => {
  it('is the same after a restart, however it came to that time', () => {
    const running = createWorld({ seed: 5, now: saturday - 200 * MINUTE, scenario: 'full' });
    for (const step of [1, 7 * SECOND, 90 * MINUTE, 700, 107 * MINUTE])
      running.advanceTo(running.now() + step);
    while (running.now() < saturday) running.advanceTo(Math.min(saturday, running.now() + 1300));
    const restarted = createWorld({ seed: 5, now: saturday, scenario: 'full' });

    const seenIn = (world: World) =>
      world.events({}, 'en').map(({ probabilities, ...event }) => [event, probabilities?.markets]);
    expect(seenIn(running)).toEqual(seenIn(restarted));
    for (const { id, probabilities } of running.events({}, 'en')) {
      expect(openEvent(restarted, id).probabilities?.version).toBeGreaterThanOrEqual(
        probabilities?.version ?? 0,
      );
    }
  });

  it('has enough to show at any hour', () => {
    for (let hour = 0; hour < 24; hour += 3) {
      const world = createWorld({ seed: hour, now: saturday + hour * 61 * MINUTE, scenario: 'full' });
      const football = { sportIds: [100] };
      expect(world.events({ ...football, live: true }, 'ru').length).toBeGreaterThanOrEqual(12);
      expect(world.events({ ...football, live: false }, 'ru').length).toBeGreaterThanOrEqual(40);
      const top = world.events({ top: true }, 'ru');
      expect(top.length).toBeGreaterThanOrEqual(10);
      expect(new Set(top.map(({ tournament }) => tournament.sportId)).size).toBeGreaterThanOrEqual(3);

      const busy = world.events({}, 'ru').flatMap(({ competitors }) => competitors.map(({ id }) => id));
      expect(new Set(busy).size).toBe(busy.length);
    }
  });

  it('prices all markets of a match from one view of it, and always in its own favour', () => {
    const world = createWorld({ seed: 9, now: saturday, scenario: 'full' });
    for (const event of world.events({}, 'en')) {
      for (const { marketId, probabilities } of event.probabilities?.markets ?? []) {
        const lines = new Set(probabilities.map(({ parameters }) => parameters[0]?.value.replace('-', '')));
        for (const line of marketId === 108 ? [] : lines) {
          const odds = probabilities
            .filter(({ parameters }) => parameters[0]?.value.replace('-', '') === line)
            .map(({ odd }) => odd);
          // A handicap of 1.5 and one of -1.5 are two bets of their own.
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
          (own) => own.outcomeTypeId === outcomeTypes.homeHandicap.id && own.parameters[0]?.value === '-0.5',
        );
      if (byHalf && home < 5) expect(Math.abs(byHalf.odd / home - 1)).toBeLessThan(0.1);
    }
  });

  it('raises the version of an event with its odds, and only then', () => {
    const world = createWorld({ seed: 3, now: saturday, scenario: 'full' });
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

describe('a quiet world', () => {
  const start = () => createWorld({ seed: 1, now: saturday, scenario: 'quiet' });

  it('starts with the same scores and odds at any time and with any seed', () => {
    const shown = (world: World) =>
      world
        .events({}, 'en')
        .map((event) => [event.competitors, event.status, event.statistics, event.probabilities?.markets]);
    const later = createWorld({ seed: 2, now: saturday + 123_456_789, scenario: 'quiet' });
    expect(shown(later)).toEqual(shown(start()));
  });

  it('takes a match from the line through play to its end, and a new one follows', () => {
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

  it('shows a frozen test only what the test itself changes', () => {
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
