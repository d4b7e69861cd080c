import type { Pair } from '../rules';

/** How a match stands from one instant on, until the next moment. */
export interface Moment {
  /** Milliseconds since the start. */
  at: number;
  phase: number;
  /** Goals or points, or the sets won. */
  score: Pair;
  /** Goals, points or games of each period or set so far. */
  periods: readonly Pair[];
  /** Tennis: the points of the current game. */
  game?: Pair;
  server?: 1 | 2;
  /** Milliseconds on the match clock. */
  clock?: number;
  addedMinutes?: number;
  /** The clock runs, and playing time with it. */
  running: boolean;
  /** Playing time still to come, as a share of the regular time. */
  left: number;
  /** Changes every price at once; trading pauses. */
  upset: boolean;
  overtime: boolean;
}

export function withOneMore([home, away]: Pair, side: 0 | 1, worth = 1): Pair {
  return side === 0 ? [home + worth, away] : [home, away + worth];
}
