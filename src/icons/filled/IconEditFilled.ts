// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconEditFilled = drawing(24, 24, [
  [
    'M21.48 8.18l-5.66-5.66 1.32-1.32c.8-.78 2.22-.78 3 0l2.66 2.66c.78 .78 .78 2.2 0 3l-1.32 1.32zM14.54 3.8l5.66 5.66-9.9 9.9c-.08 .08-.18 .14-.3 .16l-6.1 1.28c-.4 .08-.78-.3-.7-.7l1.28-6.1c.02-.12 .08-.22 .16-.3l9.9-9.9z',
    '#0D0D0D',
  ],
]);
