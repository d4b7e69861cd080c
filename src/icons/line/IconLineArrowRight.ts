// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A right arrow whose shaft spans y 11 to 13, joined to its head in one outline.
 */
export const IconLineArrowRight = drawing(24, 24, [
  [
    'M16.38 13l-11.18 0c-1.3 0-1.3-2 0-2l11.18 0-4.6-4.6c-.98-.98 .44-2.4 1.42-1.42l6.32 6.32c.38 .38 .38 1.02 0 1.4l-6.32 6.32c-.98 .98-2.4-.42-1.42-1.42l4.6-4.6z',
    { color: '#0D0D0D' },
  ],
]);
