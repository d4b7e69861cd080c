// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

/**
 * The tip lies at 12 8 and the arms end near y 15, below the canvas's middle.
 */
export const IconChevronUp = drawing(24, 24, [
  [
    'M12 10.42l-4.6 4.6c-.92 .92-2.34-.5-1.42-1.42l5.32-5.32c.18-.18 .44-.28 .7-.28 .26 0 .52 .1 .7 .28l5.32 5.32c.92 .92-.5 2.34-1.42 1.42l-4.6-4.6z',
    { color: '#0D0D0D' },
  ],
]);
