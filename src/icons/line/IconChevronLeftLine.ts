// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A white chevron pointing left, its tip at 7.5,12 and its strokes about three units thick.
 */
export const IconChevronLeftLine = drawing(24, 24, [
  [
    'M11.12 12l4.98 4.98c1.34 1.34-.78 3.46-2.12 2.12l-6.08-6.08c-.26-.26-.4-.66-.4-1.02 0-.36 .14-.76 .4-1.02l6.08-6.08c1.34-1.34 3.46 .78 2.12 2.12l-4.98 4.98z',
    { color: '#FFFFFF' },
  ],
]);
