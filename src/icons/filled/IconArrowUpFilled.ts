// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconArrowUpFilled = drawing(24, 24, [
  [
    'M12 8.8c.65-.05 1.2 .65 1.6 1.05l3.6 3.35c.35 .4 .4 1.05 .05 1.5-.35 .55-.95 .5-1.55 .5l-3.5 0-3.8 0c-.55 0-1.2 .1-1.6-.4-.35-.45-.4-1.05-.05-1.5l3.6-3.4c.5-.45 .95-1.05 1.65-1.1z',
    '#0D0D0D',
  ],
]);
