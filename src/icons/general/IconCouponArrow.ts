// Drawn by scripts/icons/shapes/general/keys.mjs.
import { drawing } from '../frame';

/**
 * The green is a fixed paint, so the arrow ignores both `color` and the theme.
 */
export const IconCouponArrow = drawing(16, 16, [
  [
    'M10.86 8.96l-7.86 0c-1.3 0-1.3-2 0-2l7.86 0-1.74-2.1c-.86-1.02 .68-2.3 1.54-1.26l3.12 3.74c.3 .36 .3 .9 0 1.26l-3.12 3.74c-.86 1.04-2.4-.24-1.54-1.28l1.74-2.1z',
    '#3AAC3A',
  ],
]);
