// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconCheckLine = drawing(24, 24, [
  [
    'M9.2 16.55l7.9-8.8 2.3-2.55c.2-.15 .45-.2 .7-.2 .75 .1 1.15 1 .7 1.6l-5.6 6.25-4.1 4.55c-.45 .45-1.2 1.55-1.8 1.6-.7 .05-1.3-.85-1.75-1.3l-3.75-3.95c-.5-.55-1.15-1.05-.6-1.85 .3-.4 .9-.5 1.3-.25l.5 .45 4.2 4.45z',
    '#0D0D0D',
  ],
]);
