// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

/**
 * The mark is cut out of the triangle and shows the background. The yellow is a default that a
 * passed `color` replaces.
 */
export const IconInfoTriangleFilled = drawing(14, 14, [
  [
    'M7 1.36c.5 0 1 .26 1.26 .68l5.4 8.92c.62 1.04-.22 2.24-1.36 2.26l-10.66 0c-1.12 0-1.88-1.3-1.3-2.26l5.4-8.92c.26-.42 .76-.68 1.26-.68zM7 3.58c-.52 0-1 .44-1 .98l0 3.02c0 .54 .46 1 1 1 .54 0 1-.46 1-1l0-3.02c0-.54-.48-.98-1-.98zM7 9.58c-1.32 0-1.3 2 0 2 1.32 0 1.32-2 0-2z',
    { color: '#FFC400' },
  ],
]);
