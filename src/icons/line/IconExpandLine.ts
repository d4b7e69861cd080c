// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A diagonal double arrow, one outline running between heads at the upper right and lower left
 * corners.
 */
export const IconExpandLine = drawing(24, 24, [
  [
    'M19 6.42l-12.58 12.58 4.58 0c1.3 0 1.3 2 0 2l-7 0c-.54 0-1-.46-1-1l0-7c0-1.3 2-1.3 2 0l0 4.58 12.58-12.58-4.58 0c-1.3 0-1.3-2 0-2l7 0c.54 0 1 .46 1 1l0 7c0 1.3-2 1.3-2 0l0-4.58z',
    '#0D0D0D',
  ],
]);
