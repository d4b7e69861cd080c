// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A cross centred on 12,12 with strokes about three units thick, traced as one outline so the
 * strokes do not overlap.
 */
export const IconCloseLine = drawing(24, 24, [
  [
    'M12 9.88l4.98-4.98c1.34-1.34 3.46 .78 2.12 2.12l-4.98 4.98 4.98 4.98c1.34 1.34-.78 3.46-2.12 2.12l-4.98-4.98-4.98 4.98c-1.34 1.34-3.46-.78-2.12-2.12l4.98-4.98-4.98-4.98c-1.34-1.34 .78-3.46 2.12-2.12l4.98 4.98z',
    { color: '#0D0D0D' },
  ],
]);
