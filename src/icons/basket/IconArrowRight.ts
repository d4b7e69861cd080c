// Drawn by scripts/icons/shapes/basket.mjs.
import { drawing } from '../frame';

export const IconArrowRight = drawing(16, 16, [
  [
    'M10.82 8.66l-7.48 0c-.88 0-.88-1.32 0-1.32l7.48 0-3.06-3.08c-.62-.6 .32-1.54 .94-.92l4.2 4.2c.26 .24 .26 .68 0 .92l-4.2 4.2c-.62 .64-1.56-.32-.94-.92l3.06-3.08z',
    '#40BF40',
  ],
]);
