import { Calendar, type Court, type Division, type Fixture } from './calendar/calendar';
import { byTournamentAndStart, inListOrder, selectMatches } from './lists';
import { Match } from './match';
import type { EventQuery, EventStatus, Period, WorldChange } from './types';

const overStatuses: EventStatus[] = ['EVENT_ENDED', 'EVENT_CLOSED', 'EVENT_CANCELLED', 'EVENT_RETIRED'];
/** So many matches back on each court something of every kind has happened. */
const REMEMBERED = 3;
const LOOK_BACK = 600;
const MEETINGS = 5;

/** The matches that are on the line or being played, and any other when it is asked for. */
export class Programme {
  readonly calendar: Calendar;
  private readonly latest = new Map<Court, number>();
  private readonly listed = new Map<number, Match>();
  /** Matches that were asked for, or seen, after their end. */
  private readonly over = new Map<number, Match>();
  private inOrder: Match[] = [];

  constructor(
    private readonly seed: number,
    { divisions, begin }: { divisions: readonly Division[]; begin: number },
    private time: number,
  ) {
    this.calendar = new Calendar(seed, divisions, begin);
    this.announce();
    this.sort();
  }

  advanceTo(time: number): WorldChange[] {
    this.time = time;
    const changes: WorldChange[] = [];
    for (const match of this.listed.values()) {
      const eventId = match.fixture.id;
      const change = match.advance(time);
      if (!change) continue;
      if (change.marketIds.length > 0)
        changes.push({ kind: 'probabilities', eventId, marketIds: change.marketIds });
      if (change.statistics) changes.push({ kind: 'statistics', eventId });
      if (change.event) changes.push({ kind: 'event', eventId });
      if (match.over) this.file(match);
    }
    for (const eventId of this.announce()) changes.push({ kind: 'event', eventId });
    if (changes.some(({ kind }) => kind === 'event')) this.sort();
    return changes;
  }

  select(query: EventQuery): Match[] {
    if (!query.ids?.length) return selectMatches(this.inOrder, query);
    const asked = query.ids.flatMap((id) => this.match(id) ?? []);
    return selectMatches(asked.sort(byTournamentAndStart), query);
  }

  /** Also one that was over long ago, perhaps before this world was made: it is played again. */
  match(id: number): Match | undefined {
    const known = this.known(id);
    if (known) return known;
    const fixture = this.calendar.fixtureById(id);
    if (!fixture || !this.hasBegun(fixture)) return undefined;
    const match = this.replay(fixture);
    this.over.set(id, match);
    return match;
  }

  /** A match that is on the line, being played or remembered. Any other that has begun is over. */
  known(id: number): Match | undefined {
    return this.listed.get(id) ?? this.over.get(id);
  }

  /** What has begun within the period, by tournament, then start. None of it is played for that. */
  begun({ scheduledFrom = 0, scheduledTo = this.time }: Period): Fixture[] {
    return this.calendar.between(scheduledFrom, Math.min(scheduledTo, this.time)).sort(inListOrder);
  }

  hasBegun({ startsAt }: Fixture): boolean {
    return startsAt <= this.time;
  }

  /** Plays a match again as far as it has come, and forgets it. */
  replay(fixture: Fixture): Match {
    return new Match(this.seed, fixture, this.time);
  }

  /** A match as it stood at another time. */
  matchAt(fixture: Fixture, time: number): Match {
    return new Match(this.seed, fixture, time);
  }

  /** The latest matches of the same two. */
  meetings(id: number): Match[] {
    const fixture = this.calendar.fixtureById(id);
    const earlier = fixture ? this.calendar.meetingsBefore(fixture, LOOK_BACK).slice(0, MEETINGS) : [];
    return earlier.flatMap((meeting) => this.match(meeting.id) ?? []);
  }

  setStatus(match: Match, status: EventStatus): void {
    match.status = status;
    this.file(match);
    this.sort();
  }

  /** The latest match that came to each of the ends there are. */
  latestOver(): Match[] {
    const found = new Map<EventStatus, Match>();
    // Few courts know all ends; to look at the others too would take long.
    const courts = this.calendar.courts.filter(({ number, division }) => number === 1 || division.fates);
    for (let back = 0; back < REMEMBERED; back += 1) {
      for (const court of courts) {
        const number = this.calendar.latestOn(court, this.time) - back;
        const match = number < 0 ? undefined : this.match(this.calendar.fixture(court, number).id);
        if (match?.over && !found.has(match.status)) found.set(match.status, match);
      }
    }
    return overStatuses.flatMap((status) => found.get(status) ?? []);
  }

  private file(match: Match): void {
    const [from, to] = match.over ? [this.listed, this.over] : [this.over, this.listed];
    from.delete(match.fixture.id);
    to.set(match.fixture.id, match);
  }

  /** Puts new matches on the line, and finds those under way after a long step. Gives their ids. */
  private announce(): number[] {
    const ids: number[] = [];
    for (const court of this.calendar.courts) {
      const latest = this.calendar.latestOn(court, this.time);
      if (latest === this.latest.get(court)) continue;
      this.latest.set(court, latest);
      for (let number = Math.max(0, latest - 1); number <= latest + court.division.ahead; number += 1) {
        const fixture = this.calendar.fixture(court, number);
        if (this.listed.has(fixture.id) || this.over.has(fixture.id)) continue;
        const match = new Match(this.seed, fixture, this.time);
        if (match.over) continue;
        this.listed.set(fixture.id, match);
        ids.push(fixture.id);
      }
    }
    return ids;
  }

  private sort(): void {
    this.inOrder = [...this.listed.values()].sort(byTournamentAndStart);
  }
}
