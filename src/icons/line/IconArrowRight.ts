// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconArrowRight = drawing(24, 24, [
  [
    'M9.57 7.1l0.33-.09 .3 .01 .3 .11 .2 .16 4.01 4.01 .21 .3 .07 .3-.04 .4-.24 .4-4 4-.31 .22-.3 .07-.4-.04-.3-.15-.2-.2-.15-.3-.04-.4 .07-.3 .22-.31 3.29-3.29-3.46-3.5-.12-.4 .04-.4 .24-.4z',
    '#0D0D0D',
  ],
]);
