// Drawn by scripts/icons/shapes/general/controls.mjs.
import { drawing } from '../frame';

/**
 * Bell body and clapper are two subpaths of one path, so both take the same grey in the 24 by 24
 * box.
 */
export const IconNotification = drawing(24, 24, [
  [
    'M12 1.24c3.76 0 7.08 3.14 7.08 6.96l0 1.24 2.46 8.36c.22 .78-.42 1.36-1.14 1.38l-16.9 0c-.7 0-1.24-.7-1.04-1.38l2.46-8.36 0-1.24c0-3.82 3.32-6.96 7.08-6.96zM7.62 20.08l8.76 0c-1.58 3.86-7.18 3.86-8.76 0z',
    { color: '#666666' },
  ],
]);
