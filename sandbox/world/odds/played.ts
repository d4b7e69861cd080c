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
  /** Returns all states of the match, from start to end. Odds only use those up to the present. */
  course(): readonly MatchState[];
  incidents(): Incidents;
}
