// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

export const IconChevronLeft = drawing(24, 24, [
  [
    'M10.15 12l5.1 5.1c.45 .45 1.1 .9 1 1.6-.05 .25-.2 .45-.4 .6-.9 .65-1.65-.45-2.2-1l-4.45-4.45c-.45-.45-1.45-1.2-1.45-1.85 0-.65 1-1.4 1.45-1.85l4.45-4.45c.55-.55 1.3-1.65 2.2-1 .2 .15 .35 .35 .4 .6 .1 .7-.55 1.15-1 1.6l-5.1 5.1z',
    { color: '#0D0D0D' },
  ],
]);
