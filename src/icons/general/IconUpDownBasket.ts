// Drawn by scripts/icons/shapes/general/brand.mjs.
import { drawing } from '../frame';

export const IconUpDownBasket = drawing(24, 24, [
  [
    'M11.72 8.5l0.48-.02 .3 .11 .2 .16 4.6 4.56 .2 .29 .07 .3-.04 .4-.15 .3-.28 .25-.3 .13-4.5 .02-5-.01-.3-.08-.29-.21-.21-.3-.07-.3 .04-.4 .23-.39 4.6-4.56z',
    '#40BF40',
    1,
    (props) => props.state === 'Increase',
  ],
  [
    'M6.99 9.1l0.41-.1 9.2 0 .3 .05 .2 .1 .3 .28 .16 .37 0 .4-.11 .3-2.68 2.7-2.17 2.14-.2 .12-.3 .07-.3-.01-.3-.11-4.88-4.81-.18-.4 0-.4 .18-.4z',
    '#F2200D',
    1,
    (props) => props.state === 'Decrease',
  ],
]);
