import type { Pair } from '../rules';
import { type Spread, table } from './spread';

/** A possible final number of goals, corners or the like for each side, and the chance of this result. */
export type Ending = readonly [home: number, away: number, weight: number];

/**
 * The numbers that users can bet on, such as the total number of goals in a match. Each function computes one of them
 * from the goals (or corners, cards and so on) of both sides.
 */
const numbers = {
  home: (home: number) => home,
  away: (_: number, away: number) => away,
  total: (home: number, away: number) => home + away,
  lead: (home: number, away: number) => home - away,
};

export type NumberName = keyof typeof numbers;

/** The possible final numbers of goals, corners or the like for both sides, each with its chance. */
export class Tally {
  constructor(private readonly visit: (see: (home: number, away: number, weight: number) => void) => void) {}

  static of(endings: readonly Ending[]): Tally {
    return new Tally((see) => {
      for (const ending of endings) see(...ending);
    });
  }

  chance(holds: (home: number, away: number) => boolean): number {
    let sum = 0;
    this.visit((home, away, weight) => {
      if (holds(home, away)) sum += weight;
    });
    return sum;
  }

  spread(name: NumberName): Spread {
    const number = numbers[name];
    const weights = new Map<number, number>();
    this.visit((home, away, weight) => {
      const value = number(home, away);
      weights.set(value, (weights.get(value) ?? 0) + weight);
    });
    const first = Math.min(...weights.keys());
    const length = Math.max(...weights.keys()) - first + 1;
    return table(
      first,
      Array.from({ length }, (_, index) => weights.get(first + index) ?? 0),
    );
  }

  /**
   * Returns each possible result, such as 2:1, with its chance. Only use this for small numbers such as goals, because
   * 100 points for each side would make 10,000 results.
   */
  endings(): Ending[] {
    const endings: Ending[] = [];
    this.visit((home, away, weight) => endings.push([home, away, weight]));
    return endings;
  }
}

/**
 * High numbers of goals, corners or the like are ignored if their chance is lower than this, because they wouldn't
 * change the odds.
 */
const RARE = 1e-5;

/** The possible final counts of one side, such as its goals. `chances[i]` is the chance of the count `first + i`. */
interface Makes {
  first: number;
  chances: number[];
}

function makes(made: number, expected: number, variance: number): Makes {
  if (expected <= 0) return { first: made, chances: [1] };
  const chances: number[] = [];
  let first = made;
  if (variance === expected && expected < 30) {
    let chance = Math.exp(-expected);
    for (let more = 0; chance > RARE || more < expected; more += 1) {
      chances.push(chance);
      chance *= expected / (more + 1);
    }
  } else {
    // Use a normal distribution if at least 30 further goals or points are expected, and always for basketball. The
    // Poisson distribution above assumes that each score counts one point.
    const width = Math.sqrt(variance);
    const lowest = Math.max(0, Math.round(expected - 3.5 * width));
    first += lowest;
    for (let more = lowest; more <= expected + 3.5 * width; more += 1) {
      chances.push(Math.exp(-0.5 * ((more - expected) / width) ** 2));
    }
  }
  const sum = chances.reduce((all, chance) => all + chance, 0);
  return { first, chances: chances.map((chance) => chance / sum) };
}

/**
 * Returns the chance of each final result. `made` contains the goals, corners or the like so far, and `expected` how
 * many more each side gets on average. `spread` is the variance divided by the mean. `correlation` is above 0 if both
 * sides tend to get many or few together, because they score in turn.
 */
export function tallyOf(made: Pair, expected: Pair, spread = 1, correlation = 0): Tally {
  const home = makes(made[0], expected[0], expected[0] * spread);
  const variance = expected[1] * spread * (1 - correlation ** 2);
  const awayAfter = (mine: number) =>
    makes(made[1], expected[1] + correlation * (mine - made[0] - expected[0]), variance);
  const independent = correlation === 0 && awayAfter(0);
  const rows = home.chances.map((chance, index) => {
    const mine = home.first + index;
    return { mine, chance, away: independent || awayAfter(mine) };
  });
  return new Tally((see) => {
    for (const { mine, chance, away } of rows) {
      for (let theirs = 0; theirs < away.chances.length; theirs += 1) {
        see(mine, away.first + theirs, chance * (away.chances[theirs] ?? 0));
      }
    }
  });
}
