import { chance } from '../random';

/** When a match's odds move: a rhythm of its own, which the markets follow in turns. */
export interface Rhythm {
  seed: number;
  matchId: number;
  startsAt: number;
  /** Mean time between two moves; single gaps are half as long to one and a half times. */
  gap: number;
}

/** Moves are numbered from the start of the match; those before it are negative. */
export function moveTime({ seed, matchId, startsAt, gap }: Rhythm, number: number): number {
  return startsAt + Math.floor((number + chance(seed, matchId, number, 3) / 2) * gap);
}

export function latestMove(rhythm: Rhythm, time: number): number {
  const number = Math.floor((time - rhythm.startsAt) / rhythm.gap);
  return moveTime(rhythm, number) > time ? number - 1 : number;
}

/** The last move, up to `latest`, of the one at `place` when everyone waits for its turn. */
export const turnBefore = (place: number, count: number, latest: number) =>
  latest - ((((latest - place) % count) + count) % count);

/** The last move, up to `latest`, of the market at `place` among `count`. Now and then two move at once. */
export function latestMoveOf(
  { seed, matchId }: Rhythm,
  place: number,
  count: number,
  latest: number,
): number {
  const turn = (number: number) => ((number % count) + count) % count;
  for (let number = latest; ; number -= 1) {
    if (turn(number) === place) return number;
    const along = chance(seed, matchId, number, 4) * 2.5;
    if (along < 1 && turn(number + 1 + Math.floor(along * (count - 1))) === place) return number;
  }
}
