import type { Dice } from '../random';
import type { Pair } from '../rules';
import type { Counter } from '../types';
import type { MatchState } from './match-state';

/**
 * What is counted in a match of football or a similar sport, such as goals and corners. Bets can refer to these
 * numbers.
 */
export type Count = 'score' | Counter;

interface Incident {
  /** The time of the goal, corner or the like, as a share of the regular time. */
  share: number;
  side: 0 | 1;
  worth: number;
}

export type Incidents = Partial<Record<Count, readonly Incident[]>>;

/**
 * How many corners, cards and so on the home and the away side have in an average football match. Shots on target don't
 * include those that become goals.
 */
const counterRates: Record<Counter, Pair> = {
  corners: [5.4, 4.6],
  yellowCards: [1.8, 2.1],
  redCards: [0.08, 0.1],
  shotsOnTarget: [3.1, 2.6],
  shotsOffTarget: [5.2, 4.5],
  freeKicks: [10.5, 11.2],
  offsides: [1.9, 1.6],
};

export const counters = Object.keys(counterRates) as Counter[];

const goalsOf = (course: readonly MatchState[]): Incident[] =>
  course.flatMap((state, index) => {
    const before = course[index - 1];
    if (!before || state.overtime) return [];
    const [home, away] = [state.score[0] - before.score[0], state.score[1] - before.score[1]];
    if (home + away === 0) return [];
    return { share: 1 - state.left, side: home > 0 ? 0 : 1, worth: home + away };
  });

/**
 * Returns how many corners, cards or the like to expect from each side in a match. `edge` is 1.2 for a side that is
 * expected to score 20% more goals than an average side. Such a side also gets more corners and so on.
 */
export function expectedOf(counter: Counter, goals: Pair, edge: Pair): Pair {
  const [home, away] = counterRates[counter];
  const goal = counter === 'shotsOnTarget' ? goals : [0, 0];
  return [home * Math.sqrt(edge[0]) + (goal[0] ?? 0), away * Math.sqrt(edge[1]) + (goal[1] ?? 0)];
}

export function playIncidents(
  course: readonly MatchState[],
  { hasCounters, edge }: { hasCounters: boolean; edge: Pair },
  dice: Dice,
): Incidents {
  const score = goalsOf(course);
  if (!hasCounters) return { score };
  const incidents: Incidents = { score };
  for (const counter of counters) {
    const rates = expectedOf(counter, [0, 0], edge);
    const all: Incident[] = counter === 'shotsOnTarget' ? [...score] : [];
    for (const side of [0, 1] as const) {
      for (let share = dice.wait(1 / rates[side]); share < 1; share += dice.wait(1 / rates[side])) {
        all.push({ share, side, worth: 1 });
      }
    }
    incidents[counter] = all.sort((a, b) => a.share - b.share);
  }
  return incidents;
}

/**
 * Counts the goals, corners or the like in a part of the match, up to now. Times are shares of the match's duration:
 * 0.5 is half-time.
 */
export function countMade(
  incidents: readonly Incident[] = [],
  { from = 0, to = 1, now = 1 }: { from?: number; to?: number; now?: number },
): Pair {
  const made: [number, number] = [0, 0];
  for (const { share, side, worth } of incidents) {
    if (share > now) break;
    if (share >= from && share < to) made[side] += worth;
  }
  return made;
}
