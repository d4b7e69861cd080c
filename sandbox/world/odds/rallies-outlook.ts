import type { Moment } from '../play/moment';
import { SERVE_EDGE } from '../play/rallies';
import type { Pair, RallyRules } from '../rules';
import type { Outlook } from './outlook';
import { type Bell, bells } from './spread';

/** One way for a set to end. */
type SetEnd = readonly [home: number, away: number, weight: number];

/** What one side's winning a set adds to the match. */
interface SetSummary {
  weight: number;
  total: number;
  totalVariance: number;
  lead: number;
  leadVariance: number;
}

/** The chance to win a tennis game with a share `point` of its points. */
function gameChance(point: number): number {
  const lost = 1 - point;
  const level = (20 * point ** 3 * lost ** 3 * point ** 2) / (point ** 2 + lost ** 2);
  return point ** 4 * (1 + 4 * lost + 10 * lost ** 2) + level;
}

/** The ends of a set whose sides are level, one short of the target, or one ahead after that. */
function endsAfterLevel([home, away]: Pair, share: number, weight: number, games: boolean): SetEnd[] {
  const other = 1 - share;
  const most = Math.max(home, away);
  if (games) {
    const tieBreak = (chance: number): SetEnd[] => [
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

function setEnds([home, away]: Pair, target: number, share: number, games: boolean): SetEnd[] {
  if (home >= target - 1 && away >= target - 1) return endsAfterLevel([home, away], share, 1, games);
  const ends: SetEnd[] = [];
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

function summarize(ends: readonly SetEnd[], homeWon: boolean): SetSummary {
  let weight = 0;
  const sums = { total: 0, totalSquares: 0, lead: 0, leadSquares: 0 };
  for (const [home, away, chance] of ends) {
    if (home > away !== homeWon) continue;
    weight += chance;
    sums.total += chance * (home + away);
    sums.totalSquares += chance * (home + away) ** 2;
    sums.lead += chance * (home - away);
    sums.leadSquares += chance * (home - away) ** 2;
  }
  if (weight < 1e-9) return { weight: 0, total: 0, totalVariance: 0, lead: 0, leadVariance: 0 };
  const total = sums.total / weight;
  const lead = sums.lead / weight;
  return {
    weight,
    total,
    totalVariance: sums.totalSquares / weight - total ** 2,
    lead,
    leadVariance: sums.leadSquares / weight - lead ** 2,
  };
}

/** Totals and handicaps count points, or in tennis games, over all sets. */
export function ralliesOutlook(
  rules: RallyRules,
  rates: Pair,
  { score, periods }: Pick<Moment, 'score' | 'periods'>,
): Outlook {
  const points = rates[0] / (rates[0] + rates[1]);
  const games = rules.games === true;
  const share = games ? (gameChance(points + SERVE_EDGE) + gameChance(points - SERVE_EDGE)) / 2 : points;
  const played = score[0] + score[1];
  const finished = periods.slice(0, played);
  const sum = (side: 0 | 1) => finished.reduce((all, period) => all + period[side], 0);

  const summaries = new Map<string, SetSummary[]>();
  const summariesOf = (start: Pair, target: number) => {
    const key = `${start}-${target}`;
    let pair = summaries.get(key);
    if (!pair) {
      const ends = setEnds(start, target, share, games);
      pair = [summarize(ends, true), summarize(ends, false)];
      summaries.set(key, pair);
    }
    return pair;
  };

  let home = 0;
  const totals: Bell[] = [];
  const leads: Bell[] = [];
  const walk = (sets: Pair, weight: number, total: Omit<Bell, 'weight'>, lead: Omit<Bell, 'weight'>) => {
    if (weight < 1e-6) return;
    if (Math.max(...sets) === rules.setsToWin) {
      if (sets[0] > sets[1]) home += weight;
      totals.push({ weight, ...total });
      leads.push({ weight, ...lead });
      return;
    }
    const number = sets[0] + sets[1];
    const last = number === 2 * (rules.setsToWin - 1);
    const start = number === played ? (periods[played] ?? [0, 0]) : ([0, 0] as const);
    summariesOf(start, (last && rules.lastTarget) || rules.target).forEach((set, side) => {
      walk(
        side === 0 ? [sets[0] + 1, sets[1]] : [sets[0], sets[1] + 1],
        weight * set.weight,
        { mean: total.mean + set.total, variance: total.variance + set.totalVariance },
        { mean: lead.mean + set.lead, variance: lead.variance + set.leadVariance },
      );
    });
  };
  walk(score, 1, { mean: sum(0) + sum(1), variance: 0 }, { mean: sum(0) - sum(1), variance: 0 });
  return { home, draw: 0, away: 1 - home, total: bells(totals), lead: bells(leads) };
}
