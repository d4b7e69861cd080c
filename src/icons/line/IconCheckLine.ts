// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A check mark in a 24 by 24 box, traced as one outline around both strokes.
 */
export const IconCheckLine = drawing(24, 24, [
  [
    'M9.18 16.52l10.1-11.22c.86-.94 2.34 .38 1.44 1.4l-5.52 6.12-5.28 5.88c-.36 .4-1.06 .4-1.42 .02l-5.22-5.52c-.9-.96 .54-2.34 1.42-1.42l4.48 4.74z',
    '#0D0D0D',
  ],
]);
