// Drawn by scripts/icons/shapes/status.mjs.
import { drawing } from '../frame';

export const IconArrowUpStatus = drawing(28, 28, [
  [
    'M16 8.32l0 16.18c0 2.62-4 2.62-4 0l0-16.18-4.6 4.6c-1.84 1.84-4.66-.98-2.82-2.82l8.02-8.02c.76-.76 2.04-.76 2.8 0l8.02 8.02c1.84 1.84-.98 4.66-2.82 2.82l-4.6-4.6z',
    { color: '#0D0D0D' },
  ],
]);
