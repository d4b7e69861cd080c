import type { MatchState } from '../play/match-state';
import type { Pair, SportRules } from '../rules';
import type { Outlook } from './outlook';
import { ralliesOutlook } from './rallies-outlook';
import type { Spread } from './spread';
import { timedOutlook } from './timed-outlook';

const nothingCounted: Spread = { mean: 0, above: () => 0 };

/**
 * Returns how likely the possible results of a match are: the winner, the sum of both scores, and the difference
 * between them. With `includesOvertime`, a level match continues until one side has won.
 */
export function forecast(
  rules: SportRules,
  rates: Pair,
  state: Pick<MatchState, 'score' | 'periods'>,
  left: number,
  includesOvertime: boolean,
): Outlook {
  if (rules.kind === 'timed') return timedOutlook(rules, rates, state.score, left, includesOvertime);
  if (rules.kind === 'rallies') return ralliesOutlook(rules, rates, state);
  const home = rates[0] / (rates[0] + rates[1]);
  return { home, draw: 0, away: 1 - home, total: nothingCounted, lead: nothingCounted };
}
