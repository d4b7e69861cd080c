// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

/**
 * The arms run from 9.16 to 10.84, which centres them on 10, the middle of the canvas.
 */
export const IconBigPlus = drawing(20, 20, [
  [
    'M10.84 9.16l0 0 5 0c1.08 0 1.08 1.68 0 1.68l-5 0 0 0 0 5c0 1.08-1.68 1.08-1.68 0l0-5 0 0-5 0c-1.08 0-1.08-1.68 0-1.68l5 0 0 0 0-5c0-1.08 1.68-1.08 1.68 0l0 5z',
    { color: 'Content.Secondary' },
  ],
]);
