// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconCommentaryFilled = drawing(24, 24, [
  [
    'M14.24 18.3l-9.14 0c-2.04 0-3.86-1.74-3.86-3.8l0-8.4c0-2.08 1.8-3.84 3.86-3.84l9.3 0 4.5 0c2.06 0 3.86 1.76 3.86 3.84l0 16.2c0 .52-.52 .8-.96 .54l-7.56-4.54zM15 7l-8 0c-1.28 0-1.4 1.94 .1 2l7.9 0c1.3 0 1.32-1.96 0-2zM10.9 11l-3.9 0c-1.28 0-1.4 1.94 .1 2l3.9 0c1.28 0 1.4-1.94-.1-2z',
    '#0D0D0D',
  ],
]);
