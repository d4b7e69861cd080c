// Drawn by scripts/icons/shapes/general/theme-colours.mjs.
import { drawing } from '../frame';

/**
 * Needs the theme service even if `color` is passed, because `drawing` decides that from the
 * default paint when the icon is created.
 */
export const IconHeart = drawing(24, 24, [
  [
    'M12 4.68c1.12-1.5 2.9-2.42 4.8-2.42 3.24 0 5.96 2.7 5.96 5.94 0 1.4-.52 2.84-1.46 3.9l-3.3 3.64-5.1 5.66c-.24 .26-.56 .4-.9 .4-.34 0-.66-.14-.9-.4l-8.4-9.3c-.94-1.04-1.44-2.5-1.44-3.9 0-3.24 2.7-5.94 5.94-5.94 1.9 0 3.68 .92 4.8 2.42z',
    { color: 'Content.Secondary' },
  ],
]);
