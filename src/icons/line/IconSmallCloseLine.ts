// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A smaller, thinner cross than IconCloseLine, also centred on 12,12, with strokes about two units
 * thick.
 */
export const IconSmallCloseLine = drawing(24, 24, [
  [
    'M12 10.58l3.3-3.3c.92-.92 2.34 .5 1.42 1.42l-3.3 3.3 3.3 3.3c.92 .92-.5 2.34-1.42 1.42l-3.3-3.3-3.3 3.3c-.92 .92-2.34-.5-1.42-1.42l3.3-3.3-3.3-3.3c-.92-.92 .5-2.34 1.42-1.42l3.3 3.3z',
    '#0D0D0D',
  ],
]);
