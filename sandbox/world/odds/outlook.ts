import type { Spread } from './spread';

/** The expected result of a match. The odds that are shown in lists of matches are computed from it. */
export interface Outlook {
  home: number;
  draw: number;
  away: number;
  total: Spread;
  /** The lead of the home side, negative if the away side leads. */
  lead: Spread;
}
