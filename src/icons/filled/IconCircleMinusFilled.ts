// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconCircleMinusFilled = drawing(24, 24, [
  [
    'M10.6 2.1c1.3-.2 2.7-.1 4 .25 1.25 .35 2.45 .95 3.5 1.75 7 5.35 4 16.55-4.7 17.8-1.3 .2-2.7 .1-4-.25-1.25-.35-2.45-.95-3.5-1.75-7-5.35-4-16.55 4.7-17.8zM8 11c-1.2 .05-1.35 1.7-.2 2l8.2 0c1.2-.05 1.35-1.7 .2-2l-8.2 0z',
    '#0D0D0D',
  ],
]);
