// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

/**
 * Both layers take a passed `color`, so the disc keeps the hue of the mark on it and stays paler
 * through its opacity of 0.32.
 */
export const IconAlert = drawing(16, 16, [
  [
    'M8 .84c3.94 0 7.16 3.22 7.16 7.16 0 3.94-3.22 7.16-7.16 7.16-3.94 0-7.16-3.22-7.16-7.16 0-3.94 3.22-7.16 7.16-7.16z',
    { color: '#F2200D' },
    0.32,
  ],
  [
    'M8 4.16c.28 0 .5 .24 .5 .5l0 4c0 .28-.22 .5-.5 .5-.28 0-.5-.22-.5-.5l0-4c0-.26 .22-.5 .5-.5zM8 10.16c1.1 0 1.1 1.68 0 1.68-1.1 0-1.1-1.68 0-1.68z',
    { color: '#F2200D' },
  ],
]);
