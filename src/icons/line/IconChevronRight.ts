// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A chevron pointing right, its rounded tip at 16.5,12; it reaches further across the box than
 * IconArrowRight, which ends at 15.
 */
export const IconChevronRight = drawing(24, 24, [
  [
    'M12.9 12l-5.1-5.1c-.5-.7-.35-1.7 .4-2.15 .8-.55 1.5-.15 2.1 .45l4.6 4.6c.6 .6 1.6 1.3 1.6 2.2 0 .9-1 1.6-1.6 2.2l-4.6 4.6c-.6 .6-1.3 1-2.1 .45-.75-.45-.9-1.45-.4-2.15l5.1-5.1z',
    { color: '#0D0D0D' },
  ],
]);
