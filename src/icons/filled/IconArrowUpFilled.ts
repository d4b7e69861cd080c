// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconArrowUpFilled = drawing(24, 24, [
  [
    'M12 8.8l0.4 .07 .39 .23 4.31 4.01 .29 .39 .11 .5-.07 .4-.16 .3-.27 .27-.4 .19-.3 .04-4.1 0-4.7-.02-.4-.14-.3-.25-.23-.39-.07-.4 .11-.5 .29-.39 4.31-4.01 .39-.23z',
    '#0D0D0D',
  ],
]);
