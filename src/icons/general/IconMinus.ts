// Drawn by scripts/icons/shapes/general/controls.mjs.
import { drawing } from '../frame';

/**
 * A rounded horizontal bar in a 24 by 24 box, drawn as one closed path.
 */
export const IconMinus = drawing(24, 24, [
  [
    'M4.55 11.1c.5-.2 3.45-.1 4.15-.1l10.5 0c.9 .2 1.1 1.5 .25 1.9-.5 .2-3.45 .1-4.15 .1l-10.5 0c-.9-.2-1.1-1.5-.25-1.9z',
    { color: '#0D0D0D' },
  ],
]);
