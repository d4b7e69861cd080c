// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

/**
 * Follows the theme's Content.Primary unless the caller passes a `color` that isn't empty.
 */
export const IconCheckMark = drawing(16, 16, [
  [
    'M6 10.4l6.2-6.2c.62-.62 1.56 .32 .94 .94l-3 3-3.68 3.66c-.24 .26-.68 .26-.92 0l-2.68-2.66c-.62-.6 .32-1.56 .94-.94l2.2 2.2z',
    { color: 'Content.Primary' },
  ],
]);
