// Drawn by scripts/icons/shapes/line.mjs.
import { drawing } from '../frame';

/**
 * A down arrow with a shaft two units wide, from x 11 to 13, joined to its head in one outline.
 */
export const IconLineArrowDown = drawing(24, 24, [
  [
    'M13 16.38l4.6-4.6c1-.98 2.4 .44 1.42 1.42l-6.32 6.32c-.38 .38-1.02 .38-1.4 0l-6.32-6.32c-.98-.98 .44-2.4 1.42-1.42l4.6 4.6 0-11.18c0-1.3 2-1.3 2 0l0 11.18z',
    { color: '#0D0D0D' },
  ],
]);
