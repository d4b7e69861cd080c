// Drawn by scripts/icons/shapes/status.mjs.
import { drawing } from '../frame';

export const IconWrenchStatus = drawing(28, 28, [
  [
    'M17.5 1.45l-6 7.55-2.2 2.8-.7 .85c-.15 0-.05-.05-.1-.15-.05-.1-.05-2.55 0-2.8 .3-3.6 2.85-6.75 6.3-7.85 .9-.25 1.8-.35 2.7-.4z',
    '#0D0D0D',
  ],
]);
