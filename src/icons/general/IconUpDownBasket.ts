// Drawn by scripts/icons/shapes/general/brand.mjs.
import { drawing } from '../frame';

/**
 * Picks an arrow from props.state: a green one pointing up for 'Increase', a red one pointing down
 * for 'Decrease'. Any other state satisfies neither condition.
 */
export const IconUpDownBasket = drawing(24, 24, [
  [
    'M12 8.46c.26 0 .52 .1 .7 .28l4.6 4.56c.7 .7 .08 1.66-.8 1.7l-9.1 0c-.84 0-1.3-1.1-.7-1.7l4.6-4.56c.18-.18 .44-.28 .7-.28z',
    '#40BF40',
    1,
    (props) => props.state === 'Increase',
  ],
  [
    'M7.5 9l9.1 0c.84 0 1.3 1.1 .7 1.7l-4.6 4.56c-.18 .18-.44 .28-.7 .28-.26 0-.52-.1-.7-.28l-4.6-4.56c-.7-.7-.08-1.66 .8-1.7z',
    '#F2200D',
    1,
    (props) => props.state === 'Decrease',
  ],
]);
