// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

export const IconCheckMark = drawing(16, 16, [
  [
    'M6 10.4l4.75-4.75 1.55-1.5 .3-.15c.55-.05 .95 .6 .6 1.05l-3.05 3.1-2.9 2.85c-.25 .3-.8 .95-1.2 1-.4 .05-.65-.35-.9-.6l-2.1-2.05c-.25-.3-.55-.6-.3-1 .2-.35 .65-.45 1-.2l2.25 2.25z',
    { color: 'Content.Primary' },
  ],
]);
