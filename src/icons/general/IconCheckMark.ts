// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

export const IconCheckMark = drawing(16, 16, [
  [
    'M12.39 4.07l0.21-.06 .2 .01 .2 .07 .2 .18 .1 .2 .03 .2-.02 .2-.11 .2-6.87 6.84-.2 .07-.2 .01-.2-.05-.13-.08-2.08-2.06-.72-.73-.12-.27 0-.27 .12-.26 .2-.18 .2-.07 .27 0 .26 .12 2.27 2.25 6.2-6.19z',
    { color: 'Content.Primary' },
  ],
]);
