// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconStarFilled = drawing(24, 24, [
  [
    'M15.92 7.62l5.98 .94c1.06 .18 1.44 1.48 .7 2.22l-4.26 4.28 .94 6.04c.16 1.02-1 1.76-1.88 1.3l-5.4-2.74-5.4 2.74c-.88 .46-2.04-.28-1.88-1.3l.94-6.04-4.26-4.28c-.74-.74-.36-2.04 .7-2.22l5.98-.94 2.76-5.42c.48-.92 1.84-.92 2.32 0l2.76 5.42z',
    { color: '#0D0D0D' },
  ],
]);
