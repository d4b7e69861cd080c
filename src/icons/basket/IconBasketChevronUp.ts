// Drawn by scripts/icons/shapes/basket.mjs.
import { drawing } from '../frame';

export const IconBasketChevronUp = drawing(16, 16, [
  [
    'M8 6.94l-3.54 3.54c-.6 .6-1.54-.34-.94-.94l4.02-4.02c.12-.12 .28-.18 .46-.18 .18 0 .34 .06 .46 .18l4.02 4.02c.6 .6-.34 1.54-.94 .94l-3.54-3.54z',
    '#FFC400',
  ],
]);
