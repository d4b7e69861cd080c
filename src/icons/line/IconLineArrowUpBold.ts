// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A white up arrow in a 20 by 20 box; its shaft is 2.5 units wide, against 2 in IconLineArrowUp.
 */
export const IconLineArrowUpBold = drawing(20, 20, [
  [
    'M11.26 5.52l0 11.98c0 1.64-2.5 1.64-2.5 0l0-11.98-3.66 3.64c-1.12 1.12-2.88-.64-1.76-1.76l5.82-5.82c.44-.44 1.24-.44 1.7 0l5.8 5.82c1.12 1.12-.64 2.88-1.76 1.76l-3.64-3.64z',
    { color: '#FFFFFF' },
  ],
]);
