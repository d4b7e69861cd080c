// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

export const IconChevronUp = drawing(24, 24, [
  [
    'M12 10.4l-4.2 4.2c-.55 .55-1.2 1.15-1.9 .3-.6-.75 .2-1.4 .7-1.9l3.8-3.8c.4-.4 .95-1.2 1.6-1.2 .65 0 1.25 .85 1.7 1.3l3.8 3.8c.5 .5 1.15 1 .6 1.8-.3 .4-.9 .5-1.3 .25l-.5-.45-4.3-4.3z',
    { color: '#0D0D0D' },
  ],
]);
