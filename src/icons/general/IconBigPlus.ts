// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

export const IconBigPlus = drawing(20, 20, [
  [
    'M10.85 9.15l4.5 0c.6 0 1.3 .05 1.3 .85 0 .8-.7 .85-1.3 .85l-4.5 0 0 0 0 4.5c0 .6-.05 1.3-.85 1.3-.8 0-.85-.7-.85-1.3l0-4.5-4.5 0c-.6 0-1.3-.05-1.3-.85 0-.8 .7-.85 1.3-.85l4.5 0 0 0 0-4.5c0-.6 .05-1.3 .85-1.3 .8 0 .85 .7 .85 1.3l0 4.5z',
    { color: 'Content.Secondary' },
  ],
]);
