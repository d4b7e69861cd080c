// Drawn by scripts/icons/shapes/football-statistics.mjs.
import { drawing } from '../frame';

export const IconStatFootballYellowCard = drawing(24, 24, [
  [
    'M8.35 1.9c.75-.2 2.05 .15 2.85 .3l6 1.05c1 .2 2 .35 2.4 1.45 .3 .85-.05 2-.2 2.9l-1.05 5.9-1.1 6.1c-.2 1.1-.35 2.15-1.6 2.5-.75 .2-2.05-.15-2.85-.3l-6-1.05c-1-.2-2-.35-2.4-1.45-.3-.85 .05-2 .2-2.9l1.05-5.9 1.1-6.1c.2-1.1 .35-2.15 1.6-2.5z',
    '#FFC400',
  ],
]);
