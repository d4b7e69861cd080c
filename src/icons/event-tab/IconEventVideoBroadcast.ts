// Drawn by scripts/icons/shapes/event-tab.mjs.
import { drawing } from '../frame';

export const IconEventVideoBroadcast = drawing(24, 24, [
  [
    'M2.38 4.1l0.62-.1 18 0 .7 .13 .6 .35 .3 .32 .19 .3 .15 .4 .06 .4 0 12.2-.13 .6-.27 .5-.4 .4-.58 .3-.62 .1-18 0-.7-.13-.6-.35-.3-.32-.19-.3-.15-.4-.06-.4 0-12.2 .13-.6 .27-.5 .4-.4zM9 8l0 8 5.3-2.65 2.7-1.35z',
    '#FFFFFF',
  ],
]);
