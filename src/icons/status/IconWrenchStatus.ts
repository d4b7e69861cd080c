// Drawn by scripts/icons/shapes/status.mjs.
import { drawing } from '../frame';

export const IconWrenchStatus = drawing(28, 28, [
  [
    'M17.5 1.46l-8.9 11.2c-.14 .18-.1-.14-.1-.16l0-1.1c0-.78-.06-1.52 .06-2.3 .1-.64 .28-1.28 .52-1.9 .42-1.06 1.04-2.04 1.82-2.88 1.7-1.82 4.12-2.84 6.6-2.86z',
    '#0D0D0D',
  ],
]);
