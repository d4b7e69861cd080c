// Drawn by scripts/icons/shapes/football-statistics.mjs.
import { drawing } from '../frame';

/**
 * The second subpath runs against the outline's direction, so the nonzero fill rule leaves its two
 * squares, which touch at 13.7 8.78, empty.
 */
export const IconStatFootballOffside = drawing(24, 24, [
  [
    'M6.58 13.4l-1.46 6.9c-.26 1.22-2.22 .82-1.94-.5l3.74-17.6c.1-.44 .54-.76 .98-.76 .24 0 .56 .1 .8 .14l4.3 .92 8.2 1.74c.82 .18 1.44 1.02 1.26 1.86l-1.86 8.7c-.18 .84-1.08 1.36-1.9 1.18l-12.12-2.58zM14.54 4.88l-.84 3.9-5.86-1.24-.84 3.9 5.88 1.26 .82-3.92 5.88 1.26 .82-3.92-5.86-1.24z',
    { color: 'Content.Primary' },
  ],
]);
