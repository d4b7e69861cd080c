// Drawn by scripts/icons/shapes/general/controls.mjs.
import { drawing } from '../frame';

/**
 * A heavier magnifier: radius 9.5 outside and 6.5 inside give a ring three units thick, with the
 * inner circle wound in reverse to stay open.
 */
export const IconSearchNew = drawing(24, 24, [
  [
    'M18.7 16.58l3.4 3.4c1.34 1.34-.78 3.46-2.12 2.12l-3.4-3.4c-6.3 4.5-15.08 .04-15.08-7.7 0-5.22 4.28-9.5 9.5-9.5 7.74 0 12.2 8.78 7.7 15.08zM11 4.5c-3.54 0-6.5 2.96-6.5 6.5 0 3.54 2.96 6.5 6.5 6.5 3.54 0 6.5-2.96 6.5-6.5 0-3.54-2.96-6.5-6.5-6.5z',
    { color: '#0D0D0D' },
  ],
]);
