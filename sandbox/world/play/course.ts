import type { Dice } from '../random';
import type { Pair, SportRules } from '../rules';
import type { Moment } from './moment';
import { playRallies } from './rallies';
import { playTimed } from './timed';

/** Simulates a whole match and returns its states in order. The last one is the end of the match. */
export function playMatch(rules: SportRules, rates: Pair, dice: Dice): Moment[] {
  if (rules.kind === 'timed') return playTimed(rules, rates, dice);
  if (rules.kind === 'rallies') return playRallies(rules, rates, dice);
  return [
    { at: 0, phase: 0, score: [0, 0], periods: [], running: false, left: 0, upset: false, overtime: false },
  ];
}

/** Returns the index of the state that is valid `played` milliseconds after the start. */
export function placeAt(course: readonly Moment[], played: number): number {
  let low = 0;
  let high = course.length - 1;
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if ((course[middle]?.at ?? 0) <= played) low = middle;
    else high = middle - 1;
  }
  return low;
}

/** Returns when the last matching state up to the index `place` began, or 0 if there is none. */
export function latestAt(
  course: readonly Moment[],
  place: number,
  isMeant: (moment: Moment, before: Moment) => boolean,
): number {
  for (let index = place; index > 0; index -= 1) {
    const [before, moment] = course.slice(index - 1, index + 1);
    if (before && moment && isMeant(moment, before)) return moment.at;
  }
  return 0;
}

/** Returns the share of the regular time that has been played. */
export function shareAt(course: readonly Moment[], played: number): number {
  const place = placeAt(course, played);
  return course[place]?.overtime ? 1 : 1 - leftAt(course, place, played);
}

/** Returns the remaining playing time as a share of the regular time. */
export function leftAt(course: readonly Moment[], place: number, played: number): number {
  const moment = course[place];
  const next = course[place + 1];
  if (!moment || !next) return 0;
  return moment.left + ((next.left - moment.left) * (played - moment.at)) / (next.at - moment.at || 1);
}
