// Drawn by scripts/icons/shapes/football-statistics.mjs.
import { drawing } from '../frame';

/**
 * A passed `color` wins. Without one, or with an empty one, the shape takes the theme's
 * Content.Primary and changes with the theme.
 */
export const IconStatFootballCorner = drawing(24, 24, [
  [
    'M7 11.72l0 8.28 6.94 0c-.26-1.94-1.18-3.7-2.64-5-.48-.42-1.02-.8-1.6-1.1-.54-.28-1.32-.44-1.32-1.2 0-.58 .42-1.04 1.02-1.04 .62 0 1.94 .86 2.46 1.24 .72 .52 1.36 1.12 1.9 1.8 1.24 1.5 1.98 3.36 2.2 5.3l5.04 0c1.3 0 1.3 2 0 2l-18 0c-1.3 0-1.3-2 0-2l2 0 0 0 0-17c0-.64 .66-1.18 1.3-.96l11.5 4c.9 .32 .9 1.6 0 1.92l-10.8 3.76z',
    { color: 'Content.Primary' },
  ],
]);
