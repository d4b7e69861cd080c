// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

export const IconChevronLeft = drawing(24, 24, [
  [
    'M14.82 4.6l0.28-.09 .3 0 .3 .1 .3 .23 .17 .26 .07 .3-.01 .3-.13 .33-5.94 5.97 5.89 5.9 .12 .2 .07 .3-.07 .5-.17 .26-.2 .17-.2 .11-.3 .06-.4-.06-.4-.28-6.46-6.46-.21-.3-.08-.4 .08-.4 .21-.3 6.5-6.5z',
    { color: '#0D0D0D' },
  ],
]);
