import type { Pair } from '../rules';

/** The score, period and clock of a match after a change, such as a goal or the start of a half. */
export interface MatchState {
  /** When the score, period or clock changed, in milliseconds since the start of the match. */
  at: number;
  phase: number;
  /** Goals or points, or the sets won. */
  score: Pair;
  /** Goals, points or games of each period or set so far. */
  periods: readonly Pair[];
  /** The loser's points in the tie-break of each finished set, or undefined for a set without a tie-break. */
  tieBreaks?: readonly (number | undefined)[];
  /** The points of the current game in tennis. */
  game?: Pair;
  server?: 1 | 2;
  /** The time on the match clock in milliseconds. */
  clock?: number;
  addedMinutes?: number;
  /** True while the match clock runs. */
  running: boolean;
  /** The remaining playing time as a share of the regular time. */
  left: number;
  /** True after something that changes all odds at once, such as a goal. Betting is suspended for a moment. */
  upset: boolean;
  overtime: boolean;
}

export function withOneMore([home, away]: Pair, side: 0 | 1, worth = 1): Pair {
  return side === 0 ? [home + worth, away] : [home, away + worth];
}
