// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

/**
 * The dot and the stem are holes that show the background, so a passed `color` changes only the
 * disc.
 */
export const IconInfoCircleFilled = drawing(16, 16, [
  [
    'M8 1c3.84 0 7 3.16 7 7 0 3.84-3.16 7-7 7-3.84 0-7-3.16-7-7 0-3.84 3.16-7 7-7zM8 4c-1.32 0-1.32 2 0 2 1.32 0 1.32-2 0-2zM8 7c-.54 0-1 .46-1 1l0 3c0 .54 .46 1 1 1 .54 0 1-.46 1-1l0-3c0-.54-.46-1-1-1z',
    { color: '#1A1A1A' },
  ],
]);
