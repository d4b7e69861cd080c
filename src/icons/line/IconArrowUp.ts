// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * An arrowhead without a shaft, pointing up, with its tip at 12,9 and strokes about two units
 * thick.
 */
export const IconArrowUp = drawing(24, 24, [
  [
    'M12 11.42l-3.3 3.3c-.92 .92-2.34-.5-1.42-1.42l4.02-4.02c.18-.18 .44-.28 .7-.28 .26 0 .52 .1 .7 .28l4.02 4.02c.92 .92-.5 2.34-1.42 1.42l-3.3-3.3z',
    { color: '#0D0D0D' },
  ],
]);
