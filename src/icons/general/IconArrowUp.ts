// Drawn by scripts/icons/shapes/general/controls.mjs.
import { drawing } from '../frame';

/**
 * The near-black default doesn't follow the theme, so on a dark background the arrow depends on a
 * passed `color`.
 */
export const IconArrowUp = drawing(36, 36, [
  [
    'M20.58 10.7l0 20.8c0 1.4-1.18 2.58-2.58 2.58-1.4 0-2.56-1.18-2.56-2.58l0-20.8-6.14 6.14c-1.6 1.6-4.36 .4-4.36-1.84 0-.66 .26-1.32 .72-1.8l10.54-10.54c.96-.96 2.64-.96 3.6 0l10.54 10.54c1.6 1.6 .4 4.38-1.84 4.38-.66 0-1.32-.28-1.8-.74l-6.12-6.14z',
    { color: '#0D0D0D' },
  ],
]);
