// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

export const IconChevronUp = drawing(24, 24, [
  [
    'M11.57 8.1l0.23-.08 .3-.01 .3 .07 .2 .12 5.41 5.4 .21 .3 .07 .3-.04 .4-.15 .3-.3 .27-.4 .12-.4-.04-.3-.15-4.41-4.4-.29-.29-4.8 4.76-.4 .12-.4-.04-.3-.15-.27-.3-.11-.3-.01-.3 .07-.3 .12-.2 5.39-5.4z',
    { color: '#0D0D0D' },
  ],
]);
