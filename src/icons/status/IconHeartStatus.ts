// Drawn by scripts/icons/shapes/status.mjs.
import { drawing } from '../frame';

export const IconHeartStatus = drawing(28, 28, [
  [
    'M14 5.44c1.3-1.76 3.4-2.84 5.6-2.84 3.86 0 6.9 3.18 6.9 7 0 1.62-.6 3.32-1.7 4.52l-9.8 10.92c-.22 .24-.58 .38-.9 .42-.4 .02-.82-.14-1.1-.44l-9.8-10.9c-1.08-1.22-1.7-2.9-1.7-4.52 0-3.8 3.06-7 6.9-7 2.2 0 4.3 1.06 5.6 2.84z',
    '#0D0D0D',
  ],
]);
