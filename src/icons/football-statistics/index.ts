/*
 * Pairs the 24 by 24 canvas of each statistic icon with a function that finds the icon under
 * `icons.footballStatistics`. The corner, offside and yellow card drawings state the same size
 * themselves, so a new canvas size must be set in both places.
 */
import { deferredIcon } from '../deferred-icon';

export const IconStatFootballCorner = deferredIcon(
  24,
  24,
  (icons) => icons.footballStatistics.IconStatFootballCorner,
);
export const IconStatFootballFouls = deferredIcon(
  24,
  24,
  (icons) => icons.footballStatistics.IconStatFootballFouls,
);
export const IconStatFootballOffside = deferredIcon(
  24,
  24,
  (icons) => icons.footballStatistics.IconStatFootballOffside,
);
export const IconStatFootballShot = deferredIcon(
  24,
  24,
  (icons) => icons.footballStatistics.IconStatFootballShot,
);
export const IconStatFootballShotOnGoal = deferredIcon(
  24,
  24,
  (icons) => icons.footballStatistics.IconStatFootballShotOnGoal,
);
export const IconStatFootballYellowCard = deferredIcon(
  24,
  24,
  (icons) => icons.footballStatistics.IconStatFootballYellowCard,
);
