import { type Count, countMade, expectedOf, type Incidents } from '../play/incidents';
import type { Moment } from '../play/moment';
import type { Pair, RallyRules, SportRules } from '../rules';
import type { Competitor } from '../types';
import { forecast } from './forecast';
import type { Outlook } from './outlook';
import { endsOfSet, shareInSet } from './set-ends';
import { type Ending, Tally, tallyOf } from './tally';

interface View {
  rules: SportRules;
  sides: readonly [home: readonly Competitor[], away: readonly Competitor[]];
  /** What the bookmaker believes that both sides make in a whole match. */
  rates: Pair;
  /** Nothing before the start. */
  moment: Moment | undefined;
  /** Playing time still to come when the market was last looked at, as a share of the regular time. */
  left: number;
  /** How much has been played by now, and what happened. */
  share: number;
  incidents: Incidents;
  /** What the bookmaker keeps, as a share of the stakes. */
  margin: number;
  /** Counts to the very end of the match, overtime included. */
  toTheEnd: boolean;
}

/** A match as the bookmaker sees it while pricing one market. */
export class Book {
  constructor(readonly view: View) {}

  private get standing(): Pick<Moment, 'score' | 'periods'> {
    return this.view.moment ?? { score: [0, 0], periods: [] };
  }

  get lineStep(): number {
    return this.view.rules.lineStep;
  }

  /** Points made in all sets or periods: a total below them is decided. */
  get made(): number {
    return this.standing.periods.reduce((sum, [home, away]) => sum + home + away, 0);
  }

  outlook(): Outlook {
    const { rules, rates, left, toTheEnd } = this.view;
    return forecast(rules, rates, this.standing, left, toTheEnd);
  }

  /** Goals, corners and the like between two shares of the regular time. */
  tally(count: Count, from = 0, to = 1): Tally {
    const { rules, rates, left, incidents, share } = this.view;
    const edge: Pair = [rates[0] / rules.rates[0], rates[1] / rules.rates[1]];
    const [home, away] = count === 'score' ? rates : expectedOf(count, rates, edge);
    const open = Math.max(0, to - Math.max(from, 1 - left));
    const worth = (count === 'score' && rules.kind === 'timed' && rules.worth) || [1];
    const points = worth.reduce((sum, part, place) => sum + part * (place + 1), 0);
    const squares = worth.reduce((sum, part, place) => sum + part * (place + 1) ** 2, 0);
    const made = countMade(incidents[count], { from, to, now: share });
    return tallyOf(made, [home * open, away * open], squares / points);
  }

  /** Periods, or the sets that are sure to be played, as far as they are still open. Numbered from 1. */
  openParts(): { number: number; tally: Tally; lineStep: number }[] {
    const { rules, rates, left } = this.view;
    if (rules.kind === 'timed') {
      const count = rules.phases.length;
      const over = Math.floor((1 - left) * count);
      return rules.phases.slice(over).map((_, place) => ({
        number: over + place + 1,
        tally: this.tally('score', (over + place) / count, (over + place + 1) / count),
        lineStep: rules.lineStep,
      }));
    }
    if (rules.kind === 'duel') return [];
    const [home, away] = this.standing.score;
    const share = shareInSet(rules, rates);
    const played = home + away;
    return Array.from({ length: rules.setsToWin - Math.max(home, away) }, (_, place) => ({
      number: played + place + 1,
      tally: Tally.of(endsOfSet(rules, share, this.standing, played + place)),
      lineStep: 1,
    }));
  }

  setsWon(rules: RallyRules): Tally {
    const share = shareInSet(rules, this.view.rates);
    const endings = new Map<string, Ending>();
    const walk = (home: number, away: number, weight: number) => {
      if (Math.max(home, away) === rules.setsToWin) {
        const key = `${home}:${away}`;
        endings.set(key, [home, away, weight + (endings.get(key)?.[2] ?? 0)]);
        return;
      }
      const set = Tally.of(endsOfSet(rules, share, this.standing, home + away));
      const won = set.chance((mine, theirs) => mine > theirs);
      walk(home + 1, away, weight * won);
      walk(home, away + 1, weight * (1 - won));
    };
    walk(...this.standing.score, 1);
    return Tally.of([...endings.values()]);
  }
}
