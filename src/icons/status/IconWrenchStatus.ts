// Drawn by scripts/icons/shapes/status.mjs.
import { drawing } from '../frame';

export const IconWrenchStatus = drawing(28, 28, [
  [
    'M16.63 1.5l0.77-.04 .06 .04-8.56 10.79-.3 .38-.1-.07-.04-2.3 .14-1.4 .24-1 .32-.9 .44-.9 .57-.9 .57-.7 .69-.7 .77-.63 .8-.51 .9-.45 .9-.34 .9-.23z',
    '#0D0D0D',
  ],
]);
