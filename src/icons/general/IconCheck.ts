// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

export const IconCheck = drawing(10, 6, [
  [
    'M4.45 4.35l3.4-2.95 .35-.35c.3-.25 .6-.55 .95-.2 .45 .45-.2 .9-.5 1.15l-3.05 2.65-.95 .8-.2 .05c-.3 0-.55-.3-.75-.5l-1.75-1.6c-.2-.2-1.15-1-1.2-1.2-.05-.15-.05-.25 0-.4 .05-.1 .15-.2 .25-.25 .35-.15 .55 .1 .8 .35l2.65 2.45z',
    { color: '#FFFFFF' },
  ],
]);
