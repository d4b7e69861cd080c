import type { Fixture } from '../calendar/calendar';
import type { Incidents } from '../play/incidents';
import type { MatchState } from '../play/match-state';
import type { Pair, SportRules } from '../rules';

/** The properties of a match from which its odds are computed. */
export interface Played {
  seed: number;
  fixture: Fixture;
  rules: SportRules;
  rates: Pair;
  /**
   * Returns the whole simulated match, with an entry for each change, such as a goal. Odds only use the entries up to
   * the present.
   */
  course(): readonly MatchState[];
  incidents(): Incidents;
}
