// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

export const IconToolTipArrow = drawing(8, 4, [
  [
    'M4 4l-3.95-3.95c0-.1 .15-.05 .2-.05l.7 0 3.05 0 3.05 0 .7 0c.05 0 .2-.05 .2 .05l-3.95 3.95z',
    { color: '#333333' },
  ],
]);
