import type { Fixture } from '../calendar/calendar';
import type { Incidents } from '../play/incidents';
import type { MatchState } from '../play/match-state';
import type { Pair, SportRules } from '../rules';

/** The parts of a match that its odds depend on. */
export interface Played {
  seed: number;
  fixture: Fixture;
  rules: SportRules;
  rates: Pair;
  /** Returns the whole course of the match. Odds only use the part up to the present. */
  course(): readonly MatchState[];
  incidents(): Incidents;
}
