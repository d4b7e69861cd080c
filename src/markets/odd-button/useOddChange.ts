import { useEffect, useState } from 'react';
import { roundOdd } from '@/core/amounts/format';
import { EOddChange } from '@/ui/icon';

/** The colours of a change come for so long, and go for as long again. */
export const FLASH_STAGE = 1000;

export interface OddFlash {
  change?: EOddChange;
  /** The colours that show it are on their way back. */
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
  // A further step the same way starts nothing anew.
  return change && change !== seen.change ? { odd, change } : { ...seen, odd };
};

/**
 * Which way the outcome's odd has just gone.
 * `isReset` says that another outcome is shown now, whose odd is no change.
 */
export const useOddFlash = (outcome: { odd: number } | undefined, isReset = false): OddFlash => {
  const odd = outcome && roundOdd(outcome.odd);
  const [seen, setSeen] = useState<Seen>({ odd });
  const { change, isFading } = seen;

  // During the drawing and not after it: the new odd and its direction appear together.
  // One that can't be read is no number, which equals not even itself.
  if (!Object.is(odd, seen.odd) || (isReset && change)) setSeen(isReset ? { odd } : next(odd, seen));

  useEffect(() => {
    if (!change) return;
    const timers = [
      setTimeout(() => setSeen((latest) => ({ ...latest, isFading: true })), FLASH_STAGE),
      setTimeout(() => setSeen((latest) => ({ odd: latest.odd })), 2 * FLASH_STAGE),
    ];
    return () => timers.forEach(clearTimeout);
  }, [change]);

  return isReset ? {} : { change, isFading };
};

/** Which way the outcome's odd has just gone. */
export const useOddChange = (outcome: { odd: number } | undefined, isReset?: boolean) =>
  useOddFlash(outcome, isReset).change;
