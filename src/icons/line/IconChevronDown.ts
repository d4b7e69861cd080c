// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A chevron pointing down to 12,16.5, with strokes about three units thick, heavier than those of
 * IconArrowUp.
 */
export const IconChevronDown = drawing(24, 24, [
  [
    'M12 12.88l4.98-4.98c1.34-1.34 3.46 .78 2.12 2.12l-6.08 6.08c-.26 .26-.66 .4-1.02 .4-.36 0-.76-.14-1.02-.4l-6.08-6.08c-1.34-1.34 .78-3.46 2.12-2.12l4.98 4.98z',
    { color: '#0D0D0D' },
  ],
]);
