// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

export const IconChevronRight = drawing(24, 24, [
  [
    'M9.57 5.1l0.33-.09 .3 .01 .3 .11 .2 .16 6.01 6.01 .21 .3 .07 .3-.04 .4-.24 .4-6 6-.31 .22-.3 .07-.4-.04-.3-.15-.27-.3-.11-.3 0-.4 .11-.3 5.46-5.5-5.39-5.4-.18-.4 0-.4 .18-.4z',
    { color: '#0D0D0D' },
  ],
]);
