// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A bar two units thick, from y 11 to 13, with rounded ends.
 */
export const IconMinusLine = drawing(24, 24, [
  ['M5 11l14 0c1.28 0 1.34 1.9 0 2l-14 0c-1.28 0-1.34-1.9 0-2z', '#0D0D0D'],
]);
