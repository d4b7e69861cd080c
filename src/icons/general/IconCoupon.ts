// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

/**
 * The three dots are holes 2 units high and 3 units apart, starting at y 2.52, 5.52 and 8.52. The
 * background shows through them.
 */
export const IconCoupon = drawing(16, 13, [
  [
    'M16 4.74c-2.34 .06-2.34 3.52 0 3.56l0 2.24c0 1.08-.92 1.98-2 1.98l-12 0c-1.08 0-2-.9-2-1.98l0-2.24c2.34-.04 2.34-3.5 0-3.56l0-2.28c0-1.06 .96-1.94 2-1.94l12 0c1.04 0 2 .88 2 1.94l0 2.28zM6 2.52c-1.3 0-1.3 2 0 2 1.3 0 1.3-2 0-2zM6 5.52c-1.3 0-1.3 2 0 2 1.3 0 1.3-2 0-2zM6 8.52c-1.3 0-1.3 2 0 2 1.3 0 1.3-2 0-2z',
    { color: '#1A1A1A' },
  ],
]);
