// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

/**
 * Both halves and the centre dot share one layer, so the opacity of 0.45 applies to all. The green
 * is fixed.
 */
export const IconLiveTracker = drawing(16, 16, [
  [
    'M7.34 2l0 0 0 3.42c-2.64 .72-2.64 4.44 0 5.16l0 3.42-4.68 0c-1.08 0-2-.9-2-2l0-8c0-1.1 .92-2 2-2l4.68 0zM8.66 2l4.68 0c1.08 0 2 .9 2 2l0 8c0 1.1-.92 2-2 2l-4.68 0 0 0 0-3.42c2.64-.72 2.64-4.44 0-5.16l0-3.42zM8 6.66c1.76 0 1.76 2.68 0 2.68-1.76 0-1.76-2.68 0-2.68z',
    '#40BF40',
    0.45,
  ],
]);
