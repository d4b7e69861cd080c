// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

/**
 * A speech bubble with its tail at the lower left; the exclamation mark's two parts run against
 * the outline's direction, so they are cut out of it.
 */
export const IconTutorial = drawing(16, 16, [
  [
    'M4.16 14l-1.56 1.62c-.18 .2-.5 .02-.5-.22l0-1.4c-1.12 .04-2.1-.86-2.1-2l0-10c0-1.1 .9-2 2-2l12 0c1.1 0 2 .9 2 2l0 10c0 1.1-.9 2-2 2l-9.84 0zM8 3c-.54 0-1 .46-1 1l0 3c0 .54 .46 1 1 1 .54 0 1-.46 1-1l0-3c0-.54-.46-1-1-1zM8 9c-1.32 0-1.32 2 0 2 1.32 0 1.32-2 0-2z',
    { color: '#4E7FFF' },
  ],
]);
