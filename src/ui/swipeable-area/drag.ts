interface Limits {
  /** True if the content can't move right or down. `isWallBehind` does the same for left and up. */
  isWallAhead: boolean;
  isWallBehind: boolean;
  thresholdToOpen?: number;
}

/**
 * Returns the content's new position when the finger would move it to `target`. The content doesn't move in blocked
 * directions, and beyond `thresholdToOpen` it only moves one fifth of the way.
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
