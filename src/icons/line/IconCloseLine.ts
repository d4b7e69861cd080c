// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

export const IconCloseLine = drawing(24, 24, [
  [
    'M12 9.9l5.1-5.1c.6-.5 1.45-.35 2 .2 .55 .55 .5 1.45 0 2l-5 5 5 5c.5 .55 .55 1.45 0 2-.55 .55-1.35 .65-2 .2l-5.1-5.1-5.1 5.1c-.6 .5-1.45 .35-2-.2-.55-.55-.5-1.45 0-2l5-5-5-5c-.5-.55-.55-1.45 0-2 .55-.55 1.35-.65 2-.2l5.1 5.1z',
    { color: '#0D0D0D' },
  ],
]);
