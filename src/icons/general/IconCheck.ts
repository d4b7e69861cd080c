// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

export const IconCheck = drawing(10, 6, [
  [
    'M8.71 .71l0.17 0 .12 .03 .14 .09 .1 .13 .05 .12 .01 .17-.05 .17-.08 .12-4.41 3.84-.09 .06-.13 .05-.12 .01-.13-.02-.19-.1-2.85-2.65-.46-.44-.06-.12-.03-.13 .03-.21 .1-.16 .17-.13 .17-.04 .21 .03 .15 .1 2.89 2.68 .04 0 4-3.48 .12-.08z',
    { color: '#FFFFFF' },
  ],
]);
