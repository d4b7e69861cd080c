// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconArrowLeft = drawing(24, 24, [
  [
    'M13.57 7.1l0.33-.09 .3 .01 .3 .11 .2 .16 .17 .21 .11 .3 .01 .3-.07 .3-.22 .31-3.29 3.29 3.29 3.29 .2 .28 .1 .43-.13 .5-.16 .2-.21 .17-.5 .13-.43-.1-.38-.3-3.9-3.9-.21-.3-.08-.4 .08-.4 .21-.3 4-4z',
    '#0D0D0D',
  ],
]);
