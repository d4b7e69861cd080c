// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconAlertTriangleFilled = drawing(24, 24, [
  [
    'M12 2.2c1.06 0 2.06 .58 2.6 1.5l8 13.8c1.18 2.04-.32 4.44-2.6 4.5l-16 0c-2.28 0-3.76-2.5-2.6-4.5l8-13.8c.54-.92 1.54-1.5 2.6-1.5zM12 8c-.54 0-1 .46-1 1l0 4.4c0 .54 .46 1 1 1 .54 0 1-.46 1-1l0-4.4c0-.54-.46-1-1-1zM12 15.9c-1.7 0-1.7 2.6 0 2.6 1.7 0 1.7-2.6 0-2.6z',
    '#0D0D0D',
  ],
]);
