// Drawn by scripts/icons/shapes/status.mjs.
import { drawing } from '../frame';

export const IconAlertStatus = drawing(28, 28, [
  [
    'M14 1.6c1.52 0 2.8 1.28 2.8 2.8l0 9.8c0 1.52-1.28 2.8-2.8 2.8-1.52 0-2.8-1.28-2.8-2.8l0-9.8c0-1.52 1.28-2.8 2.8-2.8zM14 19.16c2 0 3.6 1.66 3.6 3.64 0 1.94-1.68 3.56-3.6 3.56-2 0-3.6-1.68-3.6-3.66 0-1.94 1.68-3.54 3.6-3.54z',
    { color: '#0D0D0D' },
  ],
]);
