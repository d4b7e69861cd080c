// Drawn by scripts/icons/shapes/event-info.mjs.
import { drawing } from '../frame';

export const IconEventInfo = drawing(12, 12, [
  [
    'M5.25 .05c.8-.1 1.65-.05 2.45 .2 .7 .2 1.4 .55 2 1.05 .6 .45 1.1 1 1.45 1.65 2.2 3.7-.15 8.45-4.4 9-.8 .1-1.65 .05-2.45-.2-.7-.2-1.4-.55-2-1.05-.6-.45-1.1-1-1.45-1.65-2.2-3.7 .15-8.45 4.4-9z',
    '#808080',
  ],
]);
