import { chance } from '../random';

/** Determines when the odds of a match change. The markets of the match change one after another. */
export interface Rhythm {
  seed: number;
  matchId: number;
  startsAt: number;
  /**
   * The average time between two changes of the match's odds, in milliseconds. The actual time is up to 50% shorter or
   * longer.
   */
  gap: number;
}

/**
 * Returns the time of a change of the match's odds. The changes are numbered from the start of the match, and have
 * negative numbers before it.
 */
export function moveTime({ seed, matchId, startsAt, gap }: Rhythm, number: number): number {
  return startsAt + Math.floor((number + chance(seed, matchId, number, 3) / 2) * gap);
}

export function latestMove(rhythm: Rhythm, time: number): number {
  const number = Math.floor((time - rhythm.startsAt) / rhythm.gap);
  return moveTime(rhythm, number) > time ? number - 1 : number;
}

/**
 * The odds of a match's `count` markets change one after another. For example, changes 0, 3 and 6 affect the first of 3
 * markets. Returns the number of the last change, up to `latest`, that affects the market at the position `index`.
 */
export const turnBefore = (index: number, count: number, latest: number) =>
  latest - ((((latest - index) % count) + count) % count);

/**
 * Each change of a match's odds has a number and affects one or two of its `count` markets. Returns the number of the
 * last change, up to `latest`, that affects the market at the position `index`.
 */
export function latestMoveOf(
  { seed, matchId }: Rhythm,
  index: number,
  count: number,
  latest: number,
): number {
  const turn = (number: number) => ((number % count) + count) % count;
  for (let number = latest; ; number -= 1) {
    if (turn(number) === index) return number;
    const along = chance(seed, matchId, number, 4) * 2.5;
    if (along < 1 && turn(number + 1 + Math.floor(along * (count - 1))) === index) return number;
  }
}
