// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconMinusLine = drawing(24, 24, [
  [
    'M4.57 11.1l0.43-.1 14.1 .01 .3 .07 .3 .21 .17 .21 .11 .3 .01 .3-.09 .33-.2 .28-.27 .19-.43 .1-14.1-.01-.3-.07-.3-.21-.17-.21-.11-.3-.01-.3 .09-.33 .19-.27z',
    '#0D0D0D',
  ],
]);
