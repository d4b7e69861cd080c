// Drawn by scripts/icons/shapes/general/keys.mjs.
import { drawing } from '../frame';

/**
 * The white tick must stay after the green disc, which would otherwise cover it. Both colours are
 * fixed.
 */
export const IconCheckInCircle = drawing(33, 32, [
  ['M16.5 0c8.8 0 16 7.2 16 16 0 8.8-7.2 16-16 16-8.8 0-16-7.2-16-16 0-8.8 7.2-16 16-16z', '#40BF40'],
  [
    'M15.6 18.18l6.5-6.5c.92-.92 2.34 .5 1.42 1.42l-5 5-2.22 2.22c-.38 .38-1.02 .38-1.4 0l-4.42-4.42c-.92-.92 .5-2.34 1.42-1.42l3.7 3.7z',
    '#FFFFFF',
  ],
]);
