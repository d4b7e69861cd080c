// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconChevronDown = drawing(24, 24, [
  [
    'M12 12.9l5.1-5.1c.7-.55 1.7-.3 2.15 .4 .55 .8 .15 1.5-.45 2.1l-4.6 4.6c-.6 .6-1.3 1.6-2.2 1.6-.9 0-1.6-1-2.2-1.6l-4.6-4.6c-.6-.6-1-1.3-.45-2.1 .45-.7 1.45-.95 2.15-.4l5.1 5.1z',
    { color: '#0D0D0D' },
  ],
]);
