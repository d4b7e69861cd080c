// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

/**
 * The outline is round except at the bottom left, where it ends in a corner.
 */
export const IconChat = drawing(16, 16, [
  [
    'M8 2c3.3 0 6 2.7 6 6 0 3.36-2.74 5.98-6.06 6l-5.54 0c-.22 0-.4-.18-.4-.4l0-5.66c0-3.28 2.76-5.94 6-5.94z',
    { color: '#1A1A1A' },
  ],
]);
