// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconArrowUp = drawing(24, 24, [
  [
    'M12 11.4l-3.4 3.4c-.45 .35-1.15 .2-1.45-.3-.4-.6 .05-1.1 .45-1.5l3-3c.4-.4 .8-1 1.4-1 .6 0 1 .6 1.4 1l3 3c.4 .4 .85 .9 .45 1.5-.3 .5-.95 .65-1.45 .3l-3.4-3.4z',
    { color: '#0D0D0D' },
  ],
]);
