import type { Offer } from '../markets/catalogue';
import { chance, Dice } from '../random';
import type { Competitor, Names } from '../types';
import type { Fate } from './fates';

const MINUTE = 60_000;
/**
 * The last three digits of a match's id are the number of its venue, which this code calls "court" in all sports. The
 * digits before them count the matches at this venue.
 */
const ID_FACTOR = 1000;
const A_MONDAY = Date.UTC(2019, 11, 30);

/** A tournament without an end. It has several venues (courts), at each of which one match follows another. */
export interface Division {
  id: number;
  sportId: number;
  names: Names;
  entrants: readonly Names[];
  courts: number;
  /** At this many venues, all matches are marked as important ("top"). The app's home page shows only such matches. */
  topCourts: number;
  /** The minutes between the starts of two successive matches at the same venue. Must be longer than a match. */
  every: number;
  /** Users can bet on a match from this many minutes before its start. */
  ahead: number;
  /**
   * When the first match at each venue starts, in minutes after the time `begin` in `calendars.ts`. For example, 0 and
   * 30 mean that the second venue starts half an hour after the first. By default, the venues start at equal intervals.
   */
  starts?: readonly number[];
  /**
   * When a match starts at each venue, in minutes after the beginning of a Monday in UTC. Unlike `starts`, this doesn't
   * depend on the start of the simulation, so matches start at usual times of the day.
   */
  kickOffs?: readonly number[];
  /**
   * Contains an entry for each venue. For example, "cancelled" means that all matches at this venue are cancelled.
   * Without an entry, they are played normally.
   */
  fates?: readonly (Fate | undefined)[];
  /**
   * How many markets the matches have. By default, football matches on the app's home page have more markets than
   * others.
   */
  offer?: Offer;
  /**
   * How many goals or points are scored, compared with what is usual in the sport. For example, 2 doubles their number.
   */
  pace?: number;
  /** True if pairs of players compete. The players of a pair are neighbours in `entrants`. */
  doubles?: boolean;
  /** True if results list the partners of a pair as two competitors. By default, they list a pair as one. */
  listsPartners?: boolean;
  /** True if all entrants compete against each other in each event, as in a race. There is no home side then. */
  race?: boolean;
  /** True if a bet can't combine several matches of this tournament, because their results depend on each other. */
  dependent?: boolean;
  /** True if no outside company has statistics, live animations or videos of these matches. */
  hasNoMedia?: boolean;
}

export type Side = readonly Competitor[];

export interface Fixture {
  id: number;
  division: Division;
  home: Side;
  away: Side;
  startsAt: number;
  top: boolean;
  fate?: Fate;
}

export interface Court {
  number: number;
  division: Division;
  /** The position of this venue among the venues of its tournament, starting at 0. */
  index: number;
  /** The start of the match with the number 0. */
  firstStart: number;
  /** The number of the first match that takes place. Earlier ones would start before the simulated matches begin. */
  first: number;
}

const colours = [
  ...['#D7263D', '#F46036', '#F9C80E', '#2E933C', '#1B998B', '#2D7DD2', '#274690', '#6A4C93'],
  ...['#111827', '#F5F5F5', '#8D99AE', '#C81D8B'],
];

/** Decides who plays whom, where and when. The same seed always leads to the same matches. */
export class Calendar {
  readonly courts: Court[] = [];
  private readonly sides = new Map<Division, Side[]>();
  private readonly competitors = new Map<number, Competitor>();

  constructor(seed: number, divisions: readonly Division[], begin: number) {
    for (const division of divisions) {
      const drawn = division.starts
        ? division.entrants
        : new Dice(seed, division.id).shuffle(division.entrants);
      const entrants = drawn.map((names, index) => competitor(division.id * 100 + index + 1, names));
      this.sides.set(division, division.doubles ? inPairs(entrants) : entrants.map((entrant) => [entrant]));
      for (const entrant of entrants) this.competitors.set(entrant.id, entrant);

      const shift = chance(seed, division.id, 1) * division.every;
      for (let index = 0; index < division.courts; index += 1) {
        const spread = (shift + (index * division.every) / division.courts) % division.every;
        const start = division.starts?.[index] ?? Math.floor(spread / 5) * 5;
        const kickOff = division.kickOffs?.[index];
        const firstStart = kickOff === undefined ? begin + start * MINUTE : A_MONDAY + kickOff * MINUTE;
        const first = Math.max(0, Math.ceil((begin - firstStart) / (division.every * MINUTE)));
        this.courts.push({ number: this.courts.length + 1, division, index, firstStart, first });
      }
    }
  }

  competitor(id: number): Competitor | undefined {
    return this.competitors.get(id);
  }

  /** Returns the index of the latest match that has started at this venue, counted from the first match there. */
  latestOn(court: Court, time: number): number {
    return Math.floor((time - court.firstStart) / (court.division.every * MINUTE));
  }

  fixtureById(id: number): Fixture | undefined {
    const court = this.courts[(id % ID_FACTOR) - 1];
    const number = Math.floor(id / ID_FACTOR);
    return court && number >= court.first ? this.fixture(court, number) : undefined;
  }

  /** Returns all matches that start within the period, including both ends. */
  between(from: number, to: number): Fixture[] {
    return this.courts.flatMap((court) => {
      const first = Math.max(court.first, this.latestOn(court, from - 1) + 1);
      const count = Math.max(0, this.latestOn(court, to) - first + 1);
      return Array.from({ length: count }, (_, index) => this.fixture(court, first + index));
    });
  }

  /**
   * Returns earlier matches between the same two teams or players, latest first. Only checks the last `back` matches at
   * each venue of the tournament, so older matches are missing.
   */
  meetingsBefore({ division, home, away, startsAt }: Fixture, back: number): Fixture[] {
    const pair = [home[0]?.id, away[0]?.id];
    const courts = this.courts.filter((court) => court.division === division);
    return courts
      .flatMap((court) => {
        const latest = this.latestOn(court, startsAt);
        return Array.from({ length: Math.min(back, latest) }, (_, index) =>
          this.fixture(court, latest - index - 1),
        );
      })
      .filter((fixture) => pair.includes(fixture.home[0]?.id) && pair.includes(fixture.away[0]?.id))
      .sort((a, b) => b.startsAt - a.startsAt);
  }

  fixture(court: Court, number: number): Fixture {
    const { division, index } = court;
    const sides = this.sides.get(division) ?? [];
    const pairs = Math.floor(sides.length / 2);
    const inOrder = number * division.courts + index;
    const [home, away] = division.race
      ? [[], sides.flat()]
      : pairing(sides, Math.floor(inOrder / pairs), inOrder % pairs);
    return {
      id: number * ID_FACTOR + court.number,
      division,
      home,
      away,
      startsAt: court.firstStart + number * division.every * MINUTE,
      top: index < division.topCourts,
      fate: division.fates?.[index],
    };
  }
}

/**
 * Returns one pair of a round. In each round everyone plays once, and a pair only repeats after all others have met.
 */
function pairing(sides: readonly Side[], round: number, pair: number): [Side, Side] {
  const turning = sides.length - 1;
  const first = sides[(round + pair) % turning];
  const second = pair === 0 ? sides[turning] : sides[(round + turning - pair) % turning];
  if (!first || !second) throw new Error('A division needs an even number of entrants.');
  return round % 2 === 0 ? [first, second] : [second, first];
}

const inPairs = (entrants: readonly Competitor[]): Side[] =>
  entrants.flatMap((first, index): Side[] => {
    const second = entrants[index + 1];
    return index % 2 === 0 && second ? [[first, second]] : [];
  });

function competitor(id: number, names: Names): Competitor {
  const first = Math.floor(chance(id) * colours.length);
  const second = (first + 1 + Math.floor(chance(id, 1) * (colours.length - 1))) % colours.length;
  return { id, names, colours: [colours[first] ?? '', colours[second] ?? ''] };
}
