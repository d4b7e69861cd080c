// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * An arrowhead without a shaft, pointing left, with its tip at 9,12 in the 24 by 24 box.
 */
export const IconArrowLeft = drawing(24, 24, [
  [
    'M11.42 12l3.3 3.3c.92 .92-.5 2.34-1.42 1.42l-4.02-4.02c-.18-.18-.28-.44-.28-.7 0-.26 .1-.52 .28-.7l4.02-4.02c.92-.92 2.34 .5 1.42 1.42l-3.3 3.3z',
    '#0D0D0D',
  ],
]);
