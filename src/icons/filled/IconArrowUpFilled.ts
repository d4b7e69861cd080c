// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconArrowUpFilled = drawing(24, 24, [
  [
    'M12 8.8c.28-.02 .6 .12 .8 .3l4.3 4c.84 .78 .28 2.04-.8 2.1l-8.6 0c-1.1 0-1.58-1.36-.8-2.1l4.3-4c.22-.2 .5-.28 .8-.3z',
    '#0D0D0D',
  ],
]);
