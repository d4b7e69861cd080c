import type { Dice } from '../random';
import type { Pair, SportRules } from '../rules';
import type { MatchState } from './match-state';
import { playRallies } from './rallies';
import { playTimed } from './timed';

/**
 * Simulates a whole match. Returns the score, period and clock at the start and after each change. The list is empty for
 * fights and races, because they have no score.
 */
export function playMatch(rules: SportRules, rates: Pair, dice: Dice): MatchState[] {
  if (rules.kind === 'timed') return playTimed(rules, rates, dice);
  if (rules.kind === 'rallies') return playRallies(rules, rates, dice);
  return [];
}

/**
 * Finds the score, period and clock of a match `played` milliseconds after its start. Returns their index in `course`.
 */
export function stateIndexAt(course: readonly MatchState[], played: number): number {
  let low = 0;
  let high = course.length - 1;
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if ((course[middle]?.at ?? 0) <= played) low = middle;
    else high = middle - 1;
  }
  return low;
}

/**
 * Returns when the score, period or clock of a match last changed in a way for which `matches` returns true, for
 * example by a goal. Ignores changes after `stateIndex`. The result is in milliseconds after the start of the match, or
 * 0 if there was no such change.
 */
export function latestAt(
  course: readonly MatchState[],
  stateIndex: number,
  matches: (state: MatchState, before: MatchState) => boolean,
): number {
  for (let index = stateIndex; index > 0; index -= 1) {
    const [before, state] = course.slice(index - 1, index + 1);
    if (before && state && matches(state, before)) return state.at;
  }
  return 0;
}

/**
 * Returns which share of its regular time a match has reached, for example 0.5 at half-time. `played` is the time since
 * the start of the match in milliseconds.
 */
export function shareAt(course: readonly MatchState[], played: number): number {
  const index = stateIndexAt(course, played);
  return course[index]?.overtime ? 1 : 1 - leftAt(course, index, played);
}

/**
 * Returns how much playing time remains in a match `played` milliseconds after its start, as a share of the regular
 * time. For example, 0.5 at half-time.
 */
export function leftAt(course: readonly MatchState[], index: number, played: number): number {
  const state = course[index];
  const next = course[index + 1];
  if (!state || !next) return 0;
  // No regular time is left in the pause before the overtime, although the overtime begins with some playing time.
  if (next.overtime && !state.overtime) return 0;
  return state.left + ((next.left - state.left) * (played - state.at)) / (next.at - state.at || 1);
}
