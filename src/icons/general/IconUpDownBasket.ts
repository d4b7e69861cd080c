// Drawn by scripts/icons/shapes/general/brand.mjs.
import { drawing } from '../frame';

export const IconUpDownBasket = drawing(24, 24, [
  [
    'M11.7 8.5c.75-.2 1.25 .5 1.7 .95l3.5 3.45c.45 .45 1 1 .5 1.7-.4 .5-.95 .4-1.5 .4l-3.6 0-4 0c-.5 0-1.2 .15-1.6-.3-.35-.4-.35-1 0-1.4l3.5-3.45c.35-.35 1.05-1.25 1.5-1.35z',
    '#40BF40',
    1,
    (props) => props.state === 'Increase',
  ],
  [
    'M7 9.1c.4-.2 1.95-.1 2.5-.1l5.7 0c.75 0 2.2-.25 2.35 .8 .05 .25 0 .5-.1 .7l-2.7 2.7-2.25 2.2c-.25 .15-.55 .2-.8 .1-.5-.15-1.2-1-1.55-1.4l-3.55-3.5c-.35-.5-.15-1.25 .4-1.5z',
    '#F2200D',
    1,
    (props) => props.state === 'Decrease',
  ],
]);
