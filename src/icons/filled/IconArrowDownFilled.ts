// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconArrowDownFilled = drawing(24, 24, [
  [
    'M7.7 8.8l8.6 0c1.1 0 1.58 1.36 .8 2.1l-4.3 4c-.22 .2-.52 .3-.8 .3-.28 0-.58-.1-.8-.3l-4.3-4c-.84-.8-.28-2.02 .8-2.1z',
    '#0D0D0D',
  ],
]);
