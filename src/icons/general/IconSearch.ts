// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

/**
 * The lens is a radius 10 outline around a radius 8 circle running the opposite way, which keeps
 * its centre open under nonzero filling.
 */
export const IconSearch = drawing(24, 24, [
  [
    'M18.74 17.32l2.98 2.98c.92 .92-.5 2.34-1.42 1.42l-2.98-2.98c-6.54 5.3-16.32 .68-16.32-7.74 0-5.5 4.5-10 10-10 8.42 0 13.04 9.78 7.74 16.32zM11 3c-4.4 0-8 3.6-8 8 0 4.4 3.6 8 8 8 4.4 0 8-3.6 8-8 0-4.4-3.6-8-8-8z',
    { color: '#0D0D0D' },
  ],
]);
