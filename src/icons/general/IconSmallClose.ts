// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

/**
 * A grey cross centred on 8,8, traced as one outline so that the crossing strokes do not overlap
 * each other.
 */
export const IconSmallClose = drawing(16, 16, [
  [
    'M8 7.06l1.94-1.94c.6-.6 1.54 .34 .94 .94l-1.94 1.94 1.94 1.94c.6 .6-.34 1.54-.94 .94l-1.94-1.94-1.94 1.94c-.6 .6-1.54-.34-.94-.94l1.94-1.94-1.94-1.94c-.6-.6 .34-1.54 .94-.94l1.94 1.94z',
    { color: '#999999' },
  ],
]);
