// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

/**
 * White by default, so on a white background it can't be seen without a `color`.
 */
export const IconCheck = drawing(10, 6, [
  [
    'M4.44 4.34l4.22-3.72c.5-.42 1.16 .32 .68 .76l-3.68 3.2-.9 .8c-.2 .16-.48 .16-.66 0l-3.44-3c-.48-.44 .18-1.18 .68-.76l3.1 2.72z',
    { color: '#FFFFFF' },
  ],
]);
