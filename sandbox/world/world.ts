import { Calendar, type Court, type Division } from './calendar/calendar';
import { fullCalendar } from './calendar/full';
import { quietCalendar } from './calendar/quiet';
import { byTournamentAndStart, counterRecords, selectMatches, tournamentRecords } from './lists';
import { Match } from './match';
import { sportRecords } from './names/sports';
import { eventRecord, eventStatisticsRecord } from './records';
import type {
  Account,
  Competitor,
  CounterRecord,
  EventQuery,
  EventRecord,
  EventStatisticsRecord,
  EventStatus,
  Locale,
  OutcomeParameter,
  ScenarioName,
  SportRecord,
  TournamentQuery,
  TournamentRecord,
  TradingStatus,
  User,
  World,
  WorldChange,
  WorldOptions,
} from './types';
import { testUsers } from './users';

const MINUTE = 60_000;

interface Scenario {
  divisions: Division[];
  seed: number;
  /** When the first matches are counted from. */
  begin: number;
}

/** A world whose first five minutes see no goal and no pause. */
const QUIET_SEED = 16_154;

/** `quiet` looks the same whenever it starts and whatever the seed, so that a test can name what it sees. */
const scenarios: Record<ScenarioName, (options: WorldOptions) => Scenario> = {
  full: ({ seed }) => ({ divisions: fullCalendar, seed, begin: Date.UTC(2020, 0, 1) }),
  quiet: ({ now }) => ({ divisions: quietCalendar, seed: QUIET_SEED, begin: now - 300 * MINUTE }),
  empty: ({ seed, now }) => ({ divisions: [], seed, begin: now }),
};

export function createWorld(options: WorldOptions): World {
  return new SimulatedWorld(options);
}

class SimulatedWorld implements World {
  readonly seed: number;
  private readonly playSeed: number;
  private readonly calendar: Calendar;
  private readonly latest = new Map<Court, number>();
  private readonly matches = new Map<number, Match>();
  /** Matches that were asked for, or seen, after their end. */
  private readonly finished = new Map<number, Match>();
  private readonly accounts: { user: User; account: Account }[];
  private readonly listeners = new Set<(change: WorldChange) => void>();
  private inOrder: Match[] = [];
  private time: number;
  private frozen = false;

  constructor(options: WorldOptions) {
    const { divisions, seed, begin } = scenarios[options.scenario](options);
    this.seed = options.seed;
    this.playSeed = seed;
    this.time = options.now;
    this.calendar = new Calendar(seed, divisions, begin);
    this.announce();
    this.putInOrder();
    this.accounts = testUsers(this.favourites());
  }

  now(): number {
    return this.time;
  }

  advanceTo(time: number): void {
    if (time <= this.time) return;
    this.time = time;
    if (this.frozen) return;
    const changes: WorldChange[] = [];
    for (const match of this.matches.values()) {
      const eventId = match.fixture.id;
      const change = match.play(time);
      if (!change) continue;
      if (change.marketIds.length > 0)
        changes.push({ kind: 'probabilities', eventId, marketIds: change.marketIds });
      if (change.statistics) changes.push({ kind: 'statistics', eventId });
      if (change.event) changes.push({ kind: 'event', eventId });
      if (match.ended) this.finish(match);
    }
    for (const eventId of this.announce()) changes.push({ kind: 'event', eventId });
    if (changes.some(({ kind }) => kind === 'event')) this.putInOrder();
    this.tell(changes);
  }

  subscribe(listener: (change: WorldChange) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  sports(locale: Locale): SportRecord[] {
    return sportRecords(locale);
  }

  tournaments(query: TournamentQuery, locale: Locale): TournamentRecord[] {
    return tournamentRecords(this.inOrder, query, locale);
  }

  counters(of: 'live' | 'line'): CounterRecord[] {
    return counterRecords(this.select({ live: of === 'live' }));
  }

  events(query: EventQuery, locale: Locale): EventRecord[] {
    return this.select(query).map((match) => eventRecord(match, locale));
  }

  event(id: number, locale: Locale): EventRecord | undefined {
    const match = this.match(id);
    return match && eventRecord(match, locale);
  }

  eventStatistics(id: number): EventStatisticsRecord | undefined {
    const match = this.match(id);
    return match && eventStatisticsRecord(match);
  }

  competitor(id: number): Competitor | undefined {
    return this.calendar.competitor(id);
  }

  users(): User[] {
    return this.accounts.map(({ user }) => user);
  }

  user(id: string): User | undefined {
    return this.users().find((user) => user.id === id);
  }

  account(id: string): Account | undefined {
    return this.accounts.find(({ account }) => account.id === id)?.account;
  }

  setOdd(eventId: number, outcomeTypeId: number, odd: number, parameters?: OutcomeParameter[]): void {
    const match = this.running(eventId);
    const marketId = match.setOdd(outcomeTypeId, odd, parameters, this.time);
    this.tell([{ kind: 'probabilities', eventId, marketIds: [marketId] }]);
  }

  setTradingStatus(eventId: number, marketId: number, status: TradingStatus): void {
    this.running(eventId).setTradingStatus(marketId, status, this.time);
    this.tell([{ kind: 'probabilities', eventId, marketIds: [marketId] }]);
  }

  setEventStatus(eventId: number, status: EventStatus): void {
    const match = this.running(eventId);
    match.setStatus(status);
    if (match.ended) this.finish(match);
    this.putInOrder();
    this.tell([{ kind: 'event', eventId }]);
  }

  freeze(): void {
    this.frozen = true;
  }

  private select(query: EventQuery): Match[] {
    if (!query.ids?.length) return selectMatches(this.inOrder, query);
    const asked = query.ids.flatMap((id) => this.match(id) ?? []);
    return selectMatches(asked.sort(byTournamentAndStart), query);
  }

  /** Also one that ended long ago, perhaps before this world was made: it is played again. */
  private match(id: number): Match | undefined {
    const known = this.matches.get(id) ?? this.finished.get(id);
    if (known) return known;
    const fixture = this.calendar.fixtureById(id);
    if (!fixture || fixture.startsAt > this.time) return undefined;
    const match = new Match(this.playSeed, fixture, this.time);
    this.finish(match);
    return match;
  }

  private running(id: number): Match {
    const match = this.matches.get(id);
    if (!match) throw new Error(`Event ${id} is neither live nor on the line.`);
    return match;
  }

  private finish(match: Match): void {
    this.matches.delete(match.fixture.id);
    this.finished.set(match.fixture.id, match);
  }

  /** Puts new matches on the line, and finds those under way after a long step. Gives their ids. */
  private announce(): number[] {
    const ids: number[] = [];
    for (const court of this.calendar.courts) {
      const latest = this.calendar.latestOn(court, this.time);
      if (latest === this.latest.get(court)) continue;
      this.latest.set(court, latest);
      for (let number = latest - 1; number <= latest + court.division.ahead; number += 1) {
        const fixture = this.calendar.fixture(court, number);
        if (this.matches.has(fixture.id) || this.finished.has(fixture.id)) continue;
        const match = new Match(this.playSeed, fixture, this.time);
        if (match.ended) continue;
        this.matches.set(fixture.id, match);
        ids.push(fixture.id);
      }
    }
    return ids;
  }

  private putInOrder(): void {
    this.inOrder = [...this.matches.values()].sort(byTournamentAndStart);
  }

  private tell(changes: readonly WorldChange[]): void {
    for (const change of changes) {
      for (const listener of [...this.listeners]) listener(change);
    }
  }

  /** Two sports, live and line, and a match that is over. */
  private favourites(): number[] {
    const first = (query: EventQuery) => this.select(query)[0]?.fixture.id ?? [];
    const court = this.calendar.courts[0];
    const latest = court ? this.calendar.latestOn(court, this.time) : 0;
    const over = court ? this.calendar.fixture(court, latest - 1).id : [];
    return [
      first({ live: true, sportIds: [100] }),
      first({ live: false, sportIds: [100] }),
      first({ live: true, sportIds: [101] }),
      first({ live: false, sportIds: [101] }),
      over,
    ].flat();
  }
}
