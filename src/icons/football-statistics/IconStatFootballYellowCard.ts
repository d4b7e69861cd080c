// Drawn by scripts/icons/shapes/football-statistics.mjs.
import { drawing } from '../frame';

/**
 * The yellow is a fixed paint, so neither a passed `color` nor a change of theme alters the card.
 */
export const IconStatFootballYellowCard = drawing(24, 24, [
  [
    'M8.9 1.84c.1 0 .2 0 .3 .02l8.9 1.56c1.04 .2 1.8 1.24 1.62 2.28l-2.62 14.8c-.16 .96-1.02 1.68-2 1.66-.1 0-.2 0-.3-.02l-8.9-1.56c-1.04-.2-1.8-1.24-1.62-2.28l2.62-14.8c.16-.96 1.02-1.68 2-1.66z',
    '#FFC400',
  ],
]);
