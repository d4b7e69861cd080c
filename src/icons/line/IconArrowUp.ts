// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconArrowUp = drawing(24, 24, [
  [
    'M11.57 9.1l0.23-.08 .3-.01 .3 .07 .2 .12 4.1 4.09 .22 .31 .07 .3-.01 .3-.11 .3-.27 .3-.3 .15-.4 .04-.4-.12-3.21-3.17-.29-.29-3.5 3.46-.4 .12-.4-.04-.3-.15-.27-.3-.11-.3-.01-.3 .07-.3 .12-.2 4.09-4.1z',
    { color: '#0D0D0D' },
  ],
]);
