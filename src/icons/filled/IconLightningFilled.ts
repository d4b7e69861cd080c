// Drawn by scripts/icons/shapes/filled.mjs.
import { drawing } from '../frame';

export const IconLightningFilled = drawing(24, 24, [
  [
    'M13.9 9.9l5.1 0c.78 0 1.32 .96 .8 1.6l-8.6 10.7c-.62 .76-1.88 .3-1.8-.7l.7-7.4-5.1 0c-.78 0-1.32-.96-.8-1.6l8.6-10.7c.62-.76 1.88-.3 1.8 .7l-.7 7.3 0 .1z',
    { color: '#5E1AFF' },
  ],
]);
