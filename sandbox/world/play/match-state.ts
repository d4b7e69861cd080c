import type { Pair } from '../rules';

/** The state of a match, valid until the next state begins. */
export interface MatchState {
  /** When this state begins, in milliseconds since the start of the match. */
  at: number;
  phase: number;
  /** Goals or points, or the sets won. */
  score: Pair;
  /** Goals, points or games of each period or set so far. */
  periods: readonly Pair[];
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
