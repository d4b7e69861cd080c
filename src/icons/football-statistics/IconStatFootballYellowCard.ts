// Drawn by scripts/icons/shapes/football-statistics.mjs.
import { drawing } from '../frame';

export const IconStatFootballYellowCard = drawing(24, 24, [
  [
    'M8.36 1.9l0.44-.07 .4 .03 9 1.59 .5 .19 .36 .26 .34 .39 .21 .41 .11 .5-.01 .5-2.63 14.9-.18 .5-.3 .42-.4 .34-.56 .24-.44 .07-.4-.03-9-1.59-.5-.19-.36-.26-.34-.39-.21-.41-.11-.5 .01-.5 2.63-14.9 .18-.5 .3-.42 .4-.34z',
    '#FFC400',
  ],
]);
