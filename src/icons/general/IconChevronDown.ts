// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

/**
 * The grey is only a default: a passed `color` replaces it, but the theme doesn't.
 */
export const IconChevronDown = drawing(16, 16, [
  [
    'M8 9.06l3.54-3.54c.6-.6 1.54 .34 .94 .94l-4.02 4.02c-.12 .12-.28 .18-.46 .18-.18 0-.34-.06-.46-.18l-4.02-4.02c-.6-.6 .34-1.54 .94-.94l3.54 3.54z',
    { color: '#808080' },
  ],
]);
