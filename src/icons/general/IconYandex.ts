// Drawn by scripts/icons/shapes/general/keys.mjs.
import { drawing } from '../frame';

/**
 * The red disc must stay first in the list, because the white letter is painted over it.
 */
export const IconYandex = drawing(20, 20, [
  ['M10 0c5.5 0 10 4.5 10 10 0 5.5-4.5 10-10 10-5.5 0-10-4.5-10-10 0-5.5 4.5-10 10-10z', '#FC3F1D'],
  ['M5 4.3l2.2 0 3.08 5.84 2.52-5.84 2.2 0-2.6 5.8-2.14 0 .8 1.5 0 4.7 0 0-2.06 0 0-4.2-4-7.8z', '#FFFFFF'],
]);
