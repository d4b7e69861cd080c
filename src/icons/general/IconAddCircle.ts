// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

/**
 * The plus is a hole in the grey circle, so the background shows through. A passed `color` is
 * ignored.
 */
export const IconAddCircle = drawing(20, 20, [
  [
    'M10 0c5.5 0 10 4.5 10 10 0 5.5-4.5 10-10 10-5.5 0-10-4.5-10-10 0-5.5 4.5-10 10-10zM9 9l0 0-3 0c-1.32 0-1.32 2 0 2l3 0 0 3c0 1.32 2 1.32 2 0l0-3 0 0 3 0c1.32 0 1.32-2 0-2l-3 0 0-3c0-1.32-2-1.32-2 0l0 3z',
    '#808080',
  ],
]);
