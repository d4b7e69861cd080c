import type { Spread } from './spread';

/** What is still to be expected of a match. Every market is priced from one of these. */
export interface Outlook {
  home: number;
  draw: number;
  away: number;
  total: Spread;
  /** Home's lead over away, below zero when away is ahead. */
  lead: Spread;
}
