// Drawn by scripts/icons/shapes/general/theme-colours.mjs.
import { drawing } from '../frame';

/**
 * Without a `color` the frame takes the icon's `fill`, which is 'none' unless passed, so nothing
 * shows.
 */
export const IconCurrencyFrame = drawing(32, 32, [
  [
    'M32 0l0 32 0 0-16.2 0c-8.7 0-15.8-7.38-15.8-16 0-8.62 7.1-16 15.8-16l16.2 0zM16 1c-8.24 0-15 6.76-15 15 0 8.24 6.76 15 15 15 8.24 0 15-6.76 15-15 0-8.24-6.76-15-15-15z',
    { color: undefined },
  ],
]);
