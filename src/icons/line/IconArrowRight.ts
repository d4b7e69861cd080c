// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * An arrowhead without a shaft, pointing right; its rounded tip reaches 15,12 in the 24 by 24 box.
 */
export const IconArrowRight = drawing(24, 24, [
  [
    'M12.6 12l-3.4-3.4c-.35-.45-.2-1.15 .3-1.45 .6-.4 1.1 .05 1.5 .45l3 3c.4 .4 1 .8 1 1.4 0 .6-.6 1-1 1.4l-3 3c-.4 .4-.9 .85-1.5 .45-.5-.3-.65-.95-.3-1.45l3.4-3.4z',
    '#0D0D0D',
  ],
]);
