// Drawn by scripts/icons/shapes/general/theme-colours.mjs.
import { drawing } from '../frame';

export const IconBets = drawing(32, 32, [
  [
    'M12.5 3l11.7 0c2.2 0 4.55 .2 5.8 2.3 .9 1.5 .85 3.25 .85 4.9l0 2.8c-4 .35-4 5.65 0 6l0 2.8c0 1.65 .05 3.4-.85 4.9-1.25 2.1-3.6 2.3-5.8 2.3l-11.7 0 0-26z',
    'Content.Primary',
    0.32,
  ],
  [
    'M12.5 3l0 26-3.3 0c-2.8 0-5.6-.2-6.65-3.3-.25-.7-.35-1.45-.35-2.2l-.05-4.5c4-.35 4-5.65 0-6l.05-4.5c0-.75 .1-1.5 .35-2.2 1.05-3.1 3.85-3.3 6.65-3.3l3.3 0z',
    'Content.Primary',
  ],
]);
