// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

/**
 * The canvas is half as wide as it is high. The blue ignores `color`.
 */
export const IconFacebook = drawing(9, 18, [
  [
    'M9 0l0 3.1-1.88 0c-.64 0-1.22 .52-1.22 1.18l0 2.12 0 0 2.9 0 0 3.2-2.9 0 0 8.4-3.3 0 0-8.4-2.6 0 0-3.2 2.6 0 0-2.42c0-2.12 1.8-3.98 3.92-3.98l2.48 0z',
    '#4F66A5',
  ],
]);
