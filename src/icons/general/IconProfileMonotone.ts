// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

/**
 * Head and shoulders are subpaths of one white path in a 12 by 12 box, so they cannot be coloured
 * apart as two shapes could.
 */
export const IconProfileMonotone = drawing(12, 12, [
  [
    'M6 .62c1.3 0 2.38 1.08 2.38 2.38 0 1.3-1.08 2.38-2.38 2.38-1.3 0-2.38-1.08-2.38-2.38 0-1.3 1.08-2.38 2.38-2.38zM4.5 6.62l3.06 0c1.52 0 2.82 1.3 2.82 2.84 0 1.08-.84 1.9-1.92 1.92l-4.96 0c-1.04 0-1.88-.9-1.88-1.92 0-1.6 1.32-2.82 2.88-2.84z',
    { color: '#FFFFFF' },
  ],
]);
