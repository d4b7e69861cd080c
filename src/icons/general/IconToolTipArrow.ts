// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

export const IconToolTipArrow = drawing(8, 4, [
  ['M0.03 .03l0.04-.03 7.86 0 .04 .03-1.97 1.97-2 2z', { color: '#333333' }],
]);
