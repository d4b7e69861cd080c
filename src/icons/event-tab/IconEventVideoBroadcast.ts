// Drawn by scripts/icons/shapes/event-tab.mjs.
import { drawing } from '../frame';

export const IconEventVideoBroadcast = drawing(24, 24, [
  [
    'M2.4 4.1c.6-.2 1.35-.1 2-.1l2.7 0 10.4 0 2.4 0c.55 0 1.1-.05 1.6 .05 .35 .1 .65 .3 .9 .5 .85 .8 .6 2.45 .6 3.55l0 8.6c0 1.3 .15 2.7-1.4 3.2-.6 .2-1.35 .1-2 .1l-2.7 0-10.4 0-2.4 0c-.55 0-1.1 .05-1.6-.05-.35-.1-.65-.3-.9-.5-.85-.8-.6-2.45-.6-3.55l0-8.6c0-1.3-.15-2.7 1.4-3.2zM9 8l0 8 8-4-8-4z',
    '#FFFFFF',
  ],
]);
