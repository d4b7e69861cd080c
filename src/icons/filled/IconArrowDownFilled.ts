// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconArrowDownFilled = drawing(24, 24, [
  [
    'M7.7 8.8l8.6 0 .3 .04 .36 .16 .31 .3 .19 .4 .02 .5-.14 .4-.24 .29-2.5 2.33-2 1.82-.3 .12-.3 .04-.3-.04-.36-.16-4.44-4.11-.24-.29-.12-.3-.04-.3 .04-.3 .12-.3 .15-.2 .29-.24 .3-.12z',
    '#0D0D0D',
  ],
]);
