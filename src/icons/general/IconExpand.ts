// Drawn by scripts/icons/shapes/general/controls.mjs.
import { drawing } from '../frame';

/**
 * Both arrowheads and the diagonal between them form one outline, unlike the two separate arrows
 * of IconCollapse.
 */
export const IconExpand = drawing(24, 24, [
  [
    'M20 5.42l-14.58 14.58 3.58 0c1.3 0 1.3 2 0 2l-6 0c-.54 0-1-.46-1-1l0-6c0-1.3 2-1.3 2 0l0 3.58 14.58-14.58-3.58 0c-1.3 0-1.3-2 0-2l6 0c.54 0 1 .46 1 1l0 6c0 1.3-2 1.3-2 0l0-3.58z',
    { color: 'Content.Primary' },
  ],
]);
