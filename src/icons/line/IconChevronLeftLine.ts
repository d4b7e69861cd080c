// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconChevronLeftLine = drawing(24, 24, [
  [
    'M14.46 4.6l0.44-.1 .4 .03 .45 .17 .35 .28 .23 .32 .14 .4 .02 .5-.12 .4-.27 .42-4.98 4.98 4.9 4.9 .31 .4 .14 .4 .03 .4-.09 .4-.14 .3-.25 .3-.32 .23-.4 .14-.4 .03-.5-.13-.42-.27-6-6-.35-.5-.13-.6 .1-.54 .3-.48 6.08-6.08z',
    { color: '#FFFFFF' },
  ],
]);
