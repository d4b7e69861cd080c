// Drawn by scripts/icons/shapes/general/basics.mjs.
import { drawing } from '../frame';

export const IconFacebook = drawing(9, 18, [
  [
    'M9 0l0 3.1c-.5 0-1.9-.1-2.3 .1-.85 .3-.8 1.1-.8 1.8l0 1.4 0 0 2.9 0 0 3.2-2.9 0 0 8.4-3.3 0 0-8.4-2.6 0 0-3.2 2.6 0c0-.95-.1-2.35 .1-3.25 .3-1.6 1.7-2.85 3.3-3.1 .4-.05 .85-.05 1.3-.05l1.7 0z',
    '#4F66A5',
  ],
]);
