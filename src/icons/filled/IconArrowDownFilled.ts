// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconArrowDownFilled = drawing(24, 24, [
  [
    'M7.7 8.8l7.4 0c1 0 2.15-.2 2.4 1.1 .05 .25-.05 .6-.25 .8l-2.65 2.5-1.95 1.8c-.15 .1-.35 .2-.55 .2-.65 .05-1.1-.5-1.55-.9l-2.75-2.55c-.35-.35-1-.8-1.2-1.25-.35-.85 .25-1.65 1.1-1.7z',
    '#0D0D0D',
  ],
]);
