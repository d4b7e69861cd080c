// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

/**
 * An empty `color` counts as none, so the chevron then keeps its near-black default.
 */
export const IconChevronLeft = drawing(24, 24, [
  [
    'M10.16 12l5.8 5.8c.92 .92-.48 2.34-1.42 1.4l-6.5-6.5c-.18-.18-.28-.44-.28-.7 0-.26 .1-.52 .28-.7l6.5-6.5c.94-.94 2.34 .48 1.42 1.4l-5.8 5.8z',
    { color: '#0D0D0D' },
  ],
]);
