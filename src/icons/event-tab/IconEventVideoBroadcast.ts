// Drawn by scripts/icons/shapes/event-tab.mjs.
import { drawing } from '../frame';

export const IconEventVideoBroadcast = drawing(24, 24, [
  [
    'M3 4l18 0c1.1 0 2 .9 2 2l0 12c0 1.12-.92 1.96-2 2l-18 0c-1.1 0-2-.9-2-2l0-12c0-1.12 .92-1.96 2-2zM9 8l0 8 8-4-8-4z',
    '#FFFFFF',
  ],
]);
