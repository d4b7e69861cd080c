import type { MatchState } from '../play/match-state';
import type { Pair, RallyRules } from '../rules';
import type { Outlook } from './outlook';
import { endsOfSet, shareInSet } from './set-ends';
import { type Bell, bells } from './spread';
import type { Ending } from './tally';

/**
 * The expected result of a set if a certain side wins it. `weight` is the chance that this side wins. `total` is the
 * average number of points (games in tennis), and `lead` the home side's average minus the away side's.
 */
interface SetSummary {
  weight: number;
  total: number;
  totalVariance: number;
  lead: number;
  leadVariance: number;
}

function summarize(ends: readonly Ending[], homeWon: boolean): SetSummary {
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

/**
 * Predicts the result of a match that is played in sets, such as volleyball: who wins, how many points are played, and
 * how many more one side has. In tennis, games are counted instead of points.
 */
export function ralliesOutlook(
  rules: RallyRules,
  rates: Pair,
  standing: Pick<MatchState, 'score' | 'periods'>,
): Outlook {
  const share = shareInSet(rules, rates);
  const { score, periods } = standing;
  const finished = periods.slice(0, score[0] + score[1]);
  const sum = (side: 0 | 1) => finished.reduce((all, period) => all + period[side], 0);

  const summaries: SetSummary[][] = [];
  const summariesOf = (set: number) => {
    const known = summaries[set];
    if (known) return known;
    const ends = endsOfSet(rules, share, standing, set);
    const pair = [summarize(ends, true), summarize(ends, false)];
    summaries[set] = pair;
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
    summariesOf(sets[0] + sets[1]).forEach((set, side) => {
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
