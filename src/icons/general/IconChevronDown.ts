// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

export const IconChevronDown = drawing(16, 16, [
  [
    'M3.71 5.4l0.16-.05 .2-.01 .2 .05 .13 .08 3.6 3.59 3.53-3.53 .14-.11 .2-.07 .26 0 .27 .12 .18 .2 .07 .2 0 .26-.07 .2-.44 .47-3.67 3.67-.27 .16-.33 .02-.2-.07-.14-.11-4.06-4.07-.12-.27 0-.26 .12-.27z',
    { color: '#808080' },
  ],
]);
