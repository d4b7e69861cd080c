import { following } from '../following';

export const IconStatFootballCorner = following(
  24,
  24,
  (rest) => rest.footballStatistics.IconStatFootballCorner,
);
export const IconStatFootballFouls = following(
  24,
  24,
  (rest) => rest.footballStatistics.IconStatFootballFouls,
);
export const IconStatFootballOffside = following(
  24,
  24,
  (rest) => rest.footballStatistics.IconStatFootballOffside,
);
export const IconStatFootballShot = following(24, 24, (rest) => rest.footballStatistics.IconStatFootballShot);
export const IconStatFootballShotOnGoal = following(
  24,
  24,
  (rest) => rest.footballStatistics.IconStatFootballShotOnGoal,
);
export const IconStatFootballYellowCard = following(
  24,
  24,
  (rest) => rest.footballStatistics.IconStatFootballYellowCard,
);
