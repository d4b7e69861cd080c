// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A left arrow whose shaft spans y 11 to 13, joined to its head in one outline.
 */
export const IconLineArrowLeft = drawing(24, 24, [
  [
    'M7.62 11l11.18 0c1.3 0 1.3 2 0 2l-11.18 0 4.6 4.6c.98 1-.42 2.4-1.42 1.42l-6.32-6.32c-.38-.38-.38-1.02 0-1.4l6.32-6.32c1-.98 2.4 .44 1.42 1.42l-4.6 4.6z',
    '#0D0D0D',
  ],
]);
