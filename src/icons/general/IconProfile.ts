// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

/**
 * A head circle centred on 8,4 and a shoulder shape below it; the head alone carries 0.32, and
 * both entries leave their colour undefined.
 */
export const IconProfile = drawing(16, 16, [
  [
    'M8 .84c1.72 0 3.16 1.44 3.16 3.16 0 1.72-1.44 3.16-3.16 3.16-1.72 0-3.16-1.44-3.16-3.16 0-1.72 1.44-3.16 3.16-3.16z',
    { color: undefined },
    0.32,
  ],
  [
    'M6 8.84l4.06 0c2.04 0 3.78 1.72 3.78 3.76 0 1.46-1.14 2.54-2.58 2.56l-6.6 0c-1.38 0-2.5-1.2-2.5-2.56 0-2.12 1.76-3.74 3.84-3.76z',
    { color: undefined },
  ],
]);
