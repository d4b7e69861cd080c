// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

export const IconSmallClose = drawing(16, 16, [
  [
    'M8 7.05l2-2c.25-.2 .65-.15 .9 .1 .2 .25 .25 .55 .05 .85l-2 2 2 2c.2 .25 .15 .65-.1 .9-.25 .2-.55 .25-.85 .05l-2-2-2 2c-.25 .2-.65 .15-.9-.1-.2-.25-.25-.55-.05-.85l2-2-2-2c-.2-.25-.15-.65 .1-.9 .25-.2 .55-.25 .85-.05l2 2z',
    { color: '#999999' },
  ],
]);
