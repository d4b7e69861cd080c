// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

export const IconChevronDown = drawing(16, 16, [
  [
    'M8 9.05l3.15-3.1c.35-.4 .85-1 1.4-.35 .45 .55-.25 1.05-.6 1.4l-2.75 2.75c-.3 .3-.75 .9-1.2 .9-.45 0-.9-.6-1.2-.9l-2.75-2.75c-.35-.35-1.05-.85-.6-1.4 .55-.65 1.05-.05 1.4 .35l3.15 3.1z',
    { color: '#808080' },
  ],
]);
