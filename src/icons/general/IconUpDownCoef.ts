// Drawn by scripts/icons/shapes/general/brand.mjs.
import { drawing } from '../frame';

/**
 * Marks a corner of a 6 by 6 box by props.state: green at the top right for 'Increase', red at the
 * bottom right for 'Decrease', neither condition met otherwise.
 */
export const IconUpDownCoef = drawing(6, 6, [
  [
    'M1.22 0l2.8 0c1.06 0 1.98 .92 1.98 1.98l0 2.82c0 .28-.24 .5-.5 .5-.12 0-.26-.06-.34-.14l-4.3-4.3c-.34-.34-.08-.86 .36-.86z',
    '#40BF40',
    1,
    (props) => props.state === 'Increase',
  ],
  [
    'M5.5 .7c.26 0 .5 .24 .5 .5l0 2.82c0 1.1-.92 1.98-2 1.98l-2.8 0c-.42 0-.66-.54-.34-.84l4.3-4.3c.08-.1 .22-.16 .34-.16z',
    '#F2200D',
    1,
    (props) => props.state === 'Decrease',
  ],
]);
