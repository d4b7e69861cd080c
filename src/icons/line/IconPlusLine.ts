// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A plus centred on 12,12 with arms three units thick, traced as a single outline.
 */
export const IconPlusLine = drawing(24, 24, [
  [
    'M13.5 10.5l5.5 0c1.96 0 1.96 3 0 3l-5.5 0 0 0 0 5.5c0 1.96-3 1.96-3 0l0-5.5-5.5 0c-1.96 0-1.96-3 0-3l5.5 0 0 0 0-5.5c0-1.96 3-1.96 3 0l0 5.5z',
    { color: '#0D0D0D' },
  ],
]);
