// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconTimeFilled = drawing(24, 24, [
  [
    'M12 1.26c5.9 0 10.76 4.84 10.76 10.74 0 5.9-4.86 10.76-10.76 10.76-5.9 0-10.74-4.86-10.74-10.76 0-5.9 4.84-10.74 10.74-10.74zM12.88 11.54l0-4.54c0-1.14-1.76-1.14-1.76 0l0 5c0 .36 .2 .58 .48 .78l3.3 2.32c.94 .66 1.94-.78 1-1.44l-3.02-2.12z',
    { color: '#0D0D0D' },
  ],
]);
