// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconCircleMinusFilled = drawing(24, 24, [
  [
    'M12 2c5.5 0 10 4.5 10 10 0 5.5-4.5 10-10 10-5.5 0-10-4.5-10-10 0-5.5 4.5-10 10-10zM8 11c-1.32 .06-1.32 1.94 0 2l8 0c1.32 0 1.32-2 0-2l-8 0z',
    '#0D0D0D',
  ],
]);
