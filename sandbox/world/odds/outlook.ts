import type { Spread } from './spread';

/**
 * The probabilities of a match's possible results. The odds that are shown in lists of matches are computed from them.
 */
export interface Outlook {
  home: number;
  draw: number;
  away: number;
  total: Spread;
  /** The probabilities of the home side's lead at the end of the match. The lead is negative if the away side wins. */
  lead: Spread;
}
