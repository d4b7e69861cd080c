// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

/**
 * The shaft is 1.68 units thick, from x 9.66 to 11.34, and shares one outline with the head.
 */
export const IconLineArrowDown = drawing(20, 20, [
  [
    'M10.5 3.52c.44 0 .84 .36 .84 .82l0 9.3 3.9-3.88c.74-.76 1.92 .42 1.18 1.16l-.58 .58-4.76 4.76c-.14 .16-.36 .24-.58 .24-.22 0-.44-.08-.58-.24l-5.34-5.34c-.74-.74 .44-1.92 1.2-1.16l3.88 3.88 0-9.3c0-.46 .4-.82 .84-.82z',
    { color: '#0D0D0D' },
  ],
]);
