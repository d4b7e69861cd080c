// Drawn by scripts/icons/shapes/general/theme-colours.mjs.
import { drawing } from '../frame';

/**
 * The halves meet at x 12.5 and differ only in opacity. Their paint is a plain theme colour, so a
 * passed `color` is ignored.
 */
export const IconBets = drawing(32, 32, [
  [
    'M12.5 3l12.2 0c4.12 0 6.12 1.84 6.12 6l.02 .8 0 3.2c-1.64 0-3 1.36-3 3 0 1.64 1.36 3 3 3l-.02 3.9c0 4.12-1.86 6.1-6.02 6.1l-1.1 0-11.2 0 0 0 0-26z',
    'Content.Primary',
    0.32,
  ],
  [
    'M12.5 3l0 26-4.2 0c-4.12 0-6.12-1.84-6.12-6l0-.8 0-3.2c1.62 0 3-1.36 3-3 0-1.64-1.38-3-3-3l0-3.9c0-4.12 1.86-6.1 6.02-6.1l1.1 0 3.2 0z',
    'Content.Primary',
  ],
]);
