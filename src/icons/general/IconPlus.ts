// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

/**
 * A white plus centred on 8,8, traced as one outline with arms two units thick.
 */
export const IconPlus = drawing(16, 16, [
  [
    'M9 7l3.66 0c1.32 0 1.32 2 0 2l-3.66 0 0 0 0 3.66c0 1.32-2 1.32-2 0l0-3.66-3.66 0c-1.32 0-1.32-2 0-2l3.66 0 0 0 0-3.66c0-1.32 2-1.32 2 0l0 3.66z',
    { color: '#FFFFFF' },
  ],
]);
