// Drawn by scripts/icons/shapes/basket.mjs.
import { drawing } from '../frame';

export const IconBasketChevronUp = drawing(16, 16, [
  [
    'M7.71 5.4l0.22-.06 .2 .01 .2 .07 .14 .11 4 4 .14 .2 .05 .2-.03 .27-.1 .2-.2 .18-.26 .08-.27-.03-.2-.1-3.41-3.4-.19-.19-3.6 3.59-.2 .1-.27 .03-.26-.08-.2-.18-.1-.2-.03-.2 .03-.2 .1-.2 4.06-4.07z',
    '#FFC400',
  ],
]);
