// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

/**
 * A white wrench in a 36 by 36 box, one outline with the open jaw at the upper right and the
 * handle at the lower left.
 */
export const IconWrench = drawing(36, 36, [
  [
    'M24.46 2.54l-3.78 5.86c-.42 .66-.36 1.52 .22 2.06l5.04 4.74c.34 .32 .9 .48 1.36 .38l6.82-1.52c-.06 8.3-8.54 13.9-16.22 10.62l-8.92 8.92c-1.66 1.66-4.44 1.52-6.06-.1-1.58-1.6-1.62-4.38-.02-5.98l8.92-8.92c-3.64-8.5 3.56-17.54 12.64-16.06z',
    { color: '#FFFFFF' },
  ],
]);
