// Drawn by scripts/icons/shapes/general/controls.mjs.
import { drawing } from '../frame';

/**
 * The bar and the dot are subpaths of one layer, so a passed `color` always changes both together.
 */
export const IconAlertStatus = drawing(36, 36, [
  [
    'M18 2.1c1.88 0 3.6 1.58 3.6 3.5l0 2.4 0 10.3c0 1.96-1.64 3.6-3.6 3.6-1.88 0-3.6-1.58-3.6-3.5l0-2.4 0-10.3c0-1.96 1.64-3.6 3.6-3.6zM18 24.6c2.5 0 4.64 2.08 4.64 4.6 0 2.62-2.04 4.64-4.64 4.7-2.5 .06-4.64-2.12-4.64-4.6 0-2.56 2.06-4.7 4.64-4.7z',
    { color: '#0D0D0D' },
  ],
]);
