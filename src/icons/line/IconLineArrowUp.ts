// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * An up arrow whose shaft spans x 11 to 13, joined to its head in one outline.
 */
export const IconLineArrowUp = drawing(24, 24, [
  [
    'M13 7.62l0 11.18c0 1.3-2 1.3-2 0l0-11.18-4.6 4.6c-.98 .98-2.4-.42-1.42-1.42l6.32-6.32c.38-.38 1.02-.38 1.4 0l6.32 6.32c.98 1-.42 2.4-1.42 1.42l-4.6-4.6z',
    { color: '#0D0D0D' },
  ],
]);
