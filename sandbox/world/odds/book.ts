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
  /** How the match stood when a bet was taken that is settled now. */
  taken?: Moment;
  /** From 0 up to 1: settles what nobody saw. The same key gives the same. */
  draw?: (key: number) => number;
}

interface Part {
  number: number;
  tally: Tally;
  lineStep: number;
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
  openParts(): Part[] {
    const { rules, left } = this.view;
    if (rules.kind === 'timed') {
      const over = Math.floor((1 - left) * rules.phases.length);
      return rules.phases.slice(over).map((_, place) => this.part(over + place + 1));
    }
    if (rules.kind === 'duel') return [];
    const [home, away] = this.standing.score;
    return Array.from({ length: rules.setsToWin - Math.max(home, away) }, (_, place) =>
      this.part(home + away + place + 1),
    );
  }

  part(number: number): Part {
    const { rules, rates } = this.view;
    if (rules.kind === 'duel') throw new Error('A fight has no parts to bet on.');
    if (rules.kind === 'timed') {
      const count = rules.phases.length;
      const tally = this.tally('score', (number - 1) / count, number / count);
      return { number, tally, lineStep: rules.lineStep };
    }
    const { score, periods } = this.standing;
    const [home, away] = periods[number - 1] ?? [0, 0];
    const ends: Ending[] =
      number <= score[0] + score[1]
        ? [[home, away, 1]]
        : endsOfSet(rules, shareInSet(rules, rates), this.standing, number - 1);
    return { number, tally: Tally.of(ends), lineStep: 1 };
  }

  /** While it is open the chance itself; afterwards 1 or 0, as the draw has it. */
  decide(chance: number): number {
    const { draw } = this.view;
    return draw ? Number(draw(0) < chance) : chance;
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
