interface Limits {
  /** On the side of growing coordinates: right or below. */
  isWallAhead: boolean;
  isWallBehind: boolean;
  thresholdToOpen?: number;
}

/**
 * Where the content stands when the finger would have it at `target`. Behind a wall it stays where it is,
 * and beyond the open place it goes one fifth of the way.
 */
export const follow = (
  current: number,
  target: number,
  { isWallAhead, isWallBehind, thresholdToOpen = Number.POSITIVE_INFINITY }: Limits,
) => {
  'worklet';
  if (isWallAhead ? target > 0 : isWallBehind && target < 0) return current;
  const beyond = Math.abs(target) - thresholdToOpen;
  return beyond > 0 ? Math.sign(target) * (thresholdToOpen + beyond / 5) : target;
};
