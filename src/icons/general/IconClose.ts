// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

/**
 * The cross is one outline around 12 12, so its arms don't overlap as separate shapes.
 */
export const IconClose = drawing(24, 24, [
  [
    'M12 10.58l5.3-5.3c.92-.92 2.34 .5 1.42 1.42l-5.3 5.3 5.3 5.3c.92 .92-.5 2.34-1.42 1.42l-5.3-5.3-5.3 5.3c-.92 .92-2.34-.5-1.42-1.42l5.3-5.3-5.3-5.3c-.92-.92 .5-2.34 1.42-1.42l5.3 5.3z',
    { color: 'Content.Secondary' },
  ],
]);
