// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

/**
 * The plus is a hole, as in IconAddCircle, but here a passed `color` replaces the default of the
 * disc around it.
 */
export const IconCirclePlus = drawing(16, 16, [
  [
    'M8 1.84c3.7 0 6.66 3.02 6.66 6.7 0 3.64-3.02 6.62-6.66 6.62-3.7 0-6.66-3.02-6.66-6.7 0-3.64 3.02-6.62 6.66-6.62zM7.34 7.84l-2 0c-.88 0-.88 1.32 0 1.32l2 0 0 2.04c0 .82 1.32 .82 1.32 0l0-2.04 2 0c.88 0 .88-1.32 0-1.32l-2 0 0-2.04c0-.82-1.32-.82-1.32 0l0 2.04z',
    { color: '#0D0D0D' },
  ],
]);
