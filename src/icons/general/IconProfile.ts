// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

export const IconProfile = drawing(16, 16, [
  [
    'M7.55 .85c.45-.05 .9 0 1.3 .1 3.3 .95 2.95 5.7-.4 6.2-.45 .05-.9 0-1.3-.1-3.3-.95-2.95-5.7 .4-6.2z',
    { color: undefined },
    0.32,
  ],
  [
    'M5.45 8.85l1.1 0 1.45 0c1.6 0 3.15-.25 4.5 .9 1.45 1.25 2 3.85 .15 5-.6 .45-1.3 .4-2.05 .4l-4.65 0c-.95 0-1.85 .1-2.65-.4-1.7-1.15-1.3-3.55 0-4.8 .6-.6 1.35-.95 2.15-1.1z',
    { color: undefined },
  ],
]);
