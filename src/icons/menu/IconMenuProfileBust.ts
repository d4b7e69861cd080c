// Drawn by scripts/icons/shapes/menu.mjs.
import { drawing } from '../frame';

/**
 * Head and shoulders share one path, so they change together; the active colour also depends on
 * theme, near-black for LIGHT and white for DARK.
 */
export const IconMenuProfileBust = drawing(25, 24, [
  [
    'M12.3 0c2.72 .02 4.98 2.28 4.98 5 0 2.72-2.26 4.98-4.98 5-2.74 .02-5.02-2.26-5.02-5 0-2.74 2.28-5.02 5.02-5zM7.8 13l9 0c2.9 0 5.46 2.46 5.46 5.4l.02 2.6c0 1.7-1.42 2.98-3.08 3l-14 0c-1.6 0-2.94-1.42-2.92-3l0-2.6c0-3.04 2.56-5.36 5.52-5.4z',
    { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { LIGHT: '#B3B3B3', DARK: '#808080' } },
  ],
]);
