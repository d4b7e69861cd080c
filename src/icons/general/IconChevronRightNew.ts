// Drawn by scripts/icons/shapes/general/controls.mjs.
import { drawing } from '../frame';

/**
 * Unlike IconChevronRight, the outline has no curves: its rounded ends are runs of short straight
 * lines.
 */
export const IconChevronRightNew = drawing(24, 24, [
  [
    'M9.46 4.6l0.44-.1 .4 .03 .4 .14 .3 .21 6.1 6.1 .27 .42 .12 .4-.04 .6-.12 .3-.21 .3-6.12 6.12-.4 .25-.5 .13-.5-.05-.5-.25-.37-.4-.18-.4-.05-.5 .13-.5 .27-.42 4.98-4.98-4.9-4.9-.25-.3-.14-.3-.08-.3 0-.4 .08-.3 .31-.52 .3-.25z',
    { color: '#0D0D0D' },
  ],
]);
