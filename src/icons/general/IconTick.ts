// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

/**
 * A white tick in a 10 by 6 box, wider than tall, so scaling must keep that ratio.
 */
export const IconTick = drawing(10, 6, [
  [
    'M4.44 4.32l4.02-3.48c.52-.46 1.16 .3 .66 .74l-3.54 3.08-.82 .72c-.18 .16-.48 .16-.66 0l-3.24-3c-.48-.46 .2-1.2 .68-.76l2.9 2.7z',
    { color: '#FFFFFF' },
  ],
]);
