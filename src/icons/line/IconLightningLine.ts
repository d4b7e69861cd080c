// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A hollow lightning bolt: the inner contour runs opposite to the outer one, so nonzero filling
 * leaves a rim, coloured by the name 'Content.Primary'.
 */
export const IconLightningLine = drawing(24, 24, [
  [
    'M14.16 9l4.64 0c1.08 0 1.84 1.3 1.14 2.2l-8.24 10.86c-.8 1.06-2.64 .38-2.5-.96l.64-6.1-4.64 0c-1.08 0-1.82-1.3-1.14-2.2l8.24-10.86c.8-1.06 2.64-.38 2.5 .96l-.64 6.1zM6.4 13l5 0c.38 0 .64 .34 .6 .7l-.58 5.42 6.18-8.12-5 0c-.38 0-.64-.34-.6-.7l.58-5.42-6.18 8.12z',
    { color: 'Content.Primary' },
  ],
]);
