// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconSmallCloseLine = drawing(24, 24, [
  [
    'M12 10.6l3.4-3.4c.4-.3 .95-.25 1.3 .1 .4 .3 .35 .9 .1 1.3l-3.4 3.4 3.4 3.4c.3 .4 .25 .95-.1 1.3-.3 .4-.9 .35-1.3 .1l-3.4-3.4-3.4 3.4c-.35 .3-1 .25-1.3-.1-.35-.4-.4-.9-.1-1.3l3.4-3.4-3.4-3.4c-.3-.4-.25-.95 .1-1.3 .3-.4 .9-.35 1.3-.1l3.4 3.4z',
    '#0D0D0D',
  ],
]);
