// Drawn by scripts/icons/shapes/general/controls.mjs.
import { drawing } from '../frame';

/**
 * The two arrows are half-turn images of each other around 12 12, so an edit to one must be
 * mirrored in the other.
 */
export const IconCollapse = drawing(24, 24, [
  [
    'M16.42 9l3.58 0c1.3 0 1.3 2 0 2l-6 0c-.54 0-1-.46-1-1l0-6c0-1.3 2-1.3 2 0l0 3.58 5.3-5.3c.92-.92 2.34 .5 1.42 1.42l-5.3 5.3zM9 16.42l-5.3 5.3c-.92 .9-2.34-.5-1.42-1.42l5.3-5.3-3.58 0c-1.3 0-1.3-2 0-2l6 0c.54 0 1 .46 1 1l0 6c0 1.3-2 1.3-2 0l0-3.58z',
    { color: 'Content.Primary' },
  ],
]);
