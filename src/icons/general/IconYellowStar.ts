// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

/**
 * A five-pointed yellow star with rounded tips, one closed path in a 16 by 16 box, its colour
 * given as a bare string.
 */
export const IconYellowStar = drawing(16, 16, [
  [
    'M10.72 4.86l4.02 .62c.78 .12 1.08 1.14 .52 1.7l-2.86 2.84 .64 3.98c.12 .8-.7 1.46-1.44 1.08l-3.6-1.86-3.6 1.86c-.68 .34-1.58-.22-1.44-1.02l.1-.66 .54-3.38-2.86-2.84c-.56-.56-.26-1.58 .52-1.7l4.02-.62 1.82-3.6c.38-.74 1.42-.74 1.8 0l1.82 3.6z',
    '#FFC400',
  ],
]);
