// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

/**
 * If both `fillColor` and `color` are passed, `drawing` uses `fillColor` in place of this default.
 */
export const IconChevronRight = drawing(24, 24, [
  [
    'M14.58 12l-5.3-5.3c-.92-.92 .5-2.34 1.42-1.42l6.02 6.02c.18 .18 .28 .44 .28 .7 0 .26-.1 .52-.28 .7l-6.02 6.02c-.92 .92-2.34-.5-1.42-1.42l5.3-5.3z',
    { color: '#0D0D0D' },
  ],
]);
