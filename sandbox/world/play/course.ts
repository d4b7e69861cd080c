import type { Dice } from '../random';
import type { Pair, SportRules } from '../rules';
import type { Moment } from './moment';
import { playRallies } from './rallies';
import { playTimed } from './timed';

/** A whole match from its start to its end, which is the last moment. */
export function playMatch(rules: SportRules, rates: Pair, dice: Dice): Moment[] {
  if (rules.kind === 'timed') return playTimed(rules, rates, dice);
  if (rules.kind === 'rallies') return playRallies(rules, rates, dice);
  return [
    { at: 0, phase: 0, score: [0, 0], periods: [], running: false, left: 0, upset: false, overtime: false },
  ];
}
