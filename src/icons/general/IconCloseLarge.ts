// Drawn by scripts/icons/shapes/general/controls.mjs.
import { drawing } from '../frame';

/**
 * Red is only the default here, and it is the same in both themes. A passed `color` replaces it.
 */
export const IconCloseLarge = drawing(36, 36, [
  [
    'M18 14.35l7.5-7.45c1-.7 2.4-.6 3.3 .25 .9 .85 1 2.35 .3 3.35l-7.45 7.5 7.45 7.5c.7 1 .6 2.5-.3 3.35-.9 .85-2.3 .95-3.3 .25l-7.5-7.45-7.5 7.45c-1 .7-2.4 .6-3.3-.25-.9-.85-1-2.35-.3-3.35l7.45-7.5-7.45-7.5c-.7-1-.6-2.4 .25-3.3 .85-.9 2.35-1 3.35-.3l7.5 7.45z',
    { color: '#DA1D0B' },
  ],
]);
