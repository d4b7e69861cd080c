import { useEffect, useState } from 'react';
import { roundOdd } from '@/core/amounts/format';
import { EOddChange } from '@/ui/icon';

/** The highlight of a changed odd fades in for this time, and fades out for the same time. */
export const FLASH_STAGE_MS = 1000;

export interface OddFlash {
  change?: EOddChange;
  /** True while the highlight of the changed odd fades out. */
  isFading?: boolean;
}

interface Seen extends OddFlash {
  odd?: number;
}

const compare = (odd: number | undefined, previous: number | undefined) => {
  if (!previous || !odd || odd === previous) return undefined;
  return odd > previous ? EOddChange.Increase : EOddChange.Decrease;
};

const next = (odd: number | undefined, seen: Seen): Seen => {
  const change = compare(odd, seen.odd);
  // When the odd rises or falls, its button is highlighted for a moment. If the odd changes in the same direction
  // during this time, the highlight doesn't restart.
  return change && change !== seen.change ? { odd, change } : { ...seen, odd };
};

/**
 * Returns whether the odd has just risen or fallen. Set `isReset` when the button switches to another outcome, because
 * its different odd isn't a change.
 */
export const useOddFlash = (outcome: { odd: number } | undefined, isReset = false): OddFlash => {
  const odd = outcome && roundOdd(outcome.odd);
  const [seen, setSeen] = useState<Seen>({ odd });
  const { change, isFading } = seen;

  // Call `setSeen` while rendering, not in an effect, so that a changed odd is highlighted as soon as it appears. With
  // `!==` instead of `Object.is`, an odd of NaN would cause endless renders.
  if (!Object.is(odd, seen.odd) || (isReset && change)) setSeen(isReset ? { odd } : next(odd, seen));

  useEffect(() => {
    if (!change) return;
    const timers = [
      setTimeout(() => setSeen((latest) => ({ ...latest, isFading: true })), FLASH_STAGE_MS),
      setTimeout(() => setSeen((latest) => ({ odd: latest.odd })), 2 * FLASH_STAGE_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [change]);

  return isReset ? {} : { change, isFading };
};

/** Returns whether the odd has just risen or fallen, or undefined if neither is the case. */
export const useOddChange = (outcome: { odd: number } | undefined, isReset?: boolean) =>
  useOddFlash(outcome, isReset).change;
