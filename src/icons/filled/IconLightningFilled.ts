// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconLightningFilled = drawing(24, 24, [
  [
    'M13.6 1.4l0.4 .08 .31 .22 .21 .3 .08 .4-.7 7.5 5.3 .02 .3 .11 .3 .27 .15 .3 .04 .4-.07 .3-.12 .2-8.6 10.7-.3 .27-.4 .12-.4-.04-.4-.24-.22-.31-.08-.4 .7-7.5-5.3-.02-.3-.11-.3-.27-.15-.3-.04-.4 .07-.3 .12-.2 8.6-10.7 .37-.3z',
    { color: '#5E1AFF' },
  ],
]);
