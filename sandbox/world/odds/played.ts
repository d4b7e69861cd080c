import type { Fixture } from '../calendar/calendar';
import type { Incidents } from '../play/incidents';
import type { Moment } from '../play/moment';
import type { Pair, SportRules } from '../rules';

/** A match as far as its odds depend on it. */
export interface Played {
  seed: number;
  fixture: Fixture;
  rules: SportRules;
  rates: Pair;
  /** The whole match; the market makers look no further than the present. */
  course(): readonly Moment[];
  incidents(): Incidents;
}
