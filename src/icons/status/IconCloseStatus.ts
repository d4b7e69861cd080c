// Drawn by scripts/icons/shapes/status.mjs.
import { drawing } from '../frame';

export const IconCloseStatus = drawing(28, 28, [
  [
    'M14 11.18l5.6-5.6c1.84-1.84 4.66 .98 2.82 2.82l-5.6 5.6 5.6 5.6c1.84 1.84-.98 4.66-2.82 2.82l-5.6-5.6-5.6 5.6c-1.84 1.84-4.66-.98-2.82-2.82l5.6-5.6-5.6-5.6c-1.84-1.84 .98-4.66 2.82-2.82l5.6 5.6z',
    '#0D0D0D',
  ],
]);
