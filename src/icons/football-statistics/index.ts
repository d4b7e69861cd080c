export { IconStatFootballCorner } from './IconStatFootballCorner';
export { IconStatFootballFouls } from './IconStatFootballFouls';
export { IconStatFootballOffside } from './IconStatFootballOffside';
export { IconStatFootballShot } from './IconStatFootballShot';
export { IconStatFootballShotOnGoal } from './IconStatFootballShotOnGoal';
export { IconStatFootballYellowCard } from './IconStatFootballYellowCard';
