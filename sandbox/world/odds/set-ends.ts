import type { MatchState } from '../play/match-state';
import { SERVE_EDGE } from '../play/rallies';
import type { Pair, RallyRules } from '../rules';
import type { Ending } from './tally';

/** Returns the chance to win a tennis game for a player who wins a share `point` of the points. */
function gameChance(point: number): number {
  const lost = 1 - point;
  const level = (20 * point ** 3 * lost ** 3 * point ** 2) / (point ** 2 + lost ** 2);
  return point ** 4 * (1 + 4 * lost + 10 * lost ** 2) + level;
}

/**
 * Returns how a set can end if both sides are close to winning. For example, a volleyball set at 24:24 can end 26:24 or
 * 24:26. Longer sets, such as 27:25, count as 26:24.
 */
function endsAfterLevel([home, away]: Pair, share: number, weight: number, games: boolean): Ending[] {
  const other = 1 - share;
  const most = Math.max(home, away);
  if (games) {
    const tieBreak = (chance: number): Ending[] => [
      [7, 6, weight * chance * share],
      [6, 7, weight * chance * other],
    ];
    if (home === 6 && away === 6) return tieBreak(1);
    if (home > away) return [[7, 5, weight * share], ...tieBreak(other)];
    if (away > home) return [[5, 7, weight * other], ...tieBreak(share)];
    return [[7, 5, weight * share ** 2], [5, 7, weight * other ** 2], ...tieBreak(2 * share * other)];
  }
  const fromLevel = share ** 2 / (share ** 2 + other ** 2);
  const won = home === away ? fromLevel : home > away ? share + other * fromLevel : share * fromLevel;
  const top = home === away ? most + 2 : most + 1;
  return [
    [top, top - 2, weight * won],
    [top - 2, top, weight * (1 - won)],
  ];
}

function setEnds([home, away]: Pair, target: number, share: number, games: boolean): Ending[] {
  if (home >= target - 1 && away >= target - 1) return endsAfterLevel([home, away], share, 1, games);
  const ends: Ending[] = [];
  const other = 1 - share;
  let homeWins = share ** (target - home);
  for (let lost = away; lost <= target - 2; lost += 1) {
    ends.push([target, lost, homeWins]);
    homeWins *= (other * (target - home + lost - away)) / (lost - away + 1);
  }
  let awayWins = other ** (target - away);
  for (let lost = home; lost <= target - 2; lost += 1) {
    ends.push([lost, target, awayWins]);
    awayWins *= (share * (target - away + lost - home)) / (lost - home + 1);
  }
  const level = 1 - ends.reduce((sum, [, , weight]) => sum + weight, 0);
  return [...ends, ...endsAfterLevel([target - 1, target - 1], share, Math.max(0, level), games)];
}

/** Returns the home side's chance of winning a single point, or a single game in tennis. */
export function shareInSet(rules: RallyRules, rates: Pair): number {
  const points = rates[0] / (rates[0] + rates[1]);
  return rules.games ? (gameChance(points + SERVE_EDGE) + gameChance(points - SERVE_EDGE)) / 2 : points;
}

/** Returns the possible final scores of a set with their probabilities. Sets are numbered from 0. */
export function endsOfSet(
  rules: RallyRules,
  share: number,
  { score, periods }: Pick<MatchState, 'score' | 'periods'>,
  set: number,
): Ending[] {
  const last = set === 2 * (rules.setsToWin - 1);
  const start = set === score[0] + score[1] ? (periods[set] ?? [0, 0]) : ([0, 0] as const);
  return setEnds(start, (last && rules.lastTarget) || rules.target, share, rules.games === true);
}
