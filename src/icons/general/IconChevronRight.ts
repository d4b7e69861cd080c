// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

export const IconChevronRight = drawing(24, 24, [
  [
    'M14.6 12l-4.7-4.7c-.6-.55-1.45-1.3-.5-2.1 .8-.65 1.6 .35 2.1 .9l4.1 4.1c.45 .45 1.4 1.15 1.4 1.8 0 .65-.95 1.35-1.4 1.8l-4.2 4.2c-.55 .55-1.15 1.4-2 .8-.15-.1-.3-.3-.35-.5-.2-.75 .4-1.15 .85-1.6l4.7-4.7z',
    { color: '#0D0D0D' },
  ],
]);
