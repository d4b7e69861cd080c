// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconLiveTrackerFilled = drawing(24, 24, [
  [
    'M11 3l0 5.12c-3.96 1.1-3.96 6.66 0 7.76l0 5.12-7 0c-1.64 0-3-1.36-3-3l0-12c0-1.64 1.36-3 3-3l7 0zM13 3l7 0c1.64 0 3 1.36 3 3l0 12c0 1.64-1.36 3-3 3l-7 0 0-5.12c3.96-1.1 3.96-6.66 0-7.76l0-5.12z',
    '#0D0D0D',
  ],
  ['M12 10c2.62 0 2.62 4 0 4-2.62 0-2.62-4 0-4z', '#0D0D0D'],
]);
