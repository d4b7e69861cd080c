// Drawn by scripts/icons/shapes/menu.mjs.
import { drawing } from '../frame';

/**
 * A page with a slanted corner and four text lines; the lines run opposite to the page outline, so
 * they are cut out of it and show what lies behind.
 */
export const IconMenuLine = drawing(25, 24, [
  [
    'M15.6 0l6.7 6.2 0 14.8c0 1.64-1.36 3-3 3l-14 0c-1.64 0-3-1.36-3-3l0-18c0-1.64 1.36-3 3-3l10.3 0zM6.3 5c-1.32 .06-1.32 1.94 0 2l9.2 0c1.32 0 1.32-2 0-2l-9.2 0zM6.3 9c-1.32 .06-1.32 1.94 0 2l12 0c1.32 0 1.32-2 0-2l-12 0zM6.3 13c-1.32 .06-1.32 1.94 0 2l9.2 0c1.32 0 1.32-2 0-2l-9.2 0zM6.3 17c-1.32 .06-1.32 1.94 0 2l6.4 0c1.3 0 1.3-2 0-2l-6.4 0z',
    { active: '#4DCB4D', idle: { LIGHT: '#B3B3B3', DARK: '#808080' } },
  ],
]);
