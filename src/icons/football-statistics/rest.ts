/*
 * Hands `later` a function for each statistic icon instead of the component itself. Nothing is
 * read from an icon's module namespace until its function is called. The six names are the same as
 * in `deferred`, so an icon that is added or renamed in one list has to change in the other to
 * keep them alike.
 */
import { later } from '../frame';
import * as IconStatFootballCornerModule from './IconStatFootballCorner';
import * as IconStatFootballFoulsModule from './IconStatFootballFouls';
import * as IconStatFootballOffsideModule from './IconStatFootballOffside';
import * as IconStatFootballShotModule from './IconStatFootballShot';
import * as IconStatFootballShotOnGoalModule from './IconStatFootballShotOnGoal';
import * as IconStatFootballYellowCardModule from './IconStatFootballYellowCard';

export const IconStatFootballCorner = later(() => IconStatFootballCornerModule.IconStatFootballCorner);
export const IconStatFootballFouls = later(() => IconStatFootballFoulsModule.IconStatFootballFouls);
export const IconStatFootballOffside = later(() => IconStatFootballOffsideModule.IconStatFootballOffside);
export const IconStatFootballShot = later(() => IconStatFootballShotModule.IconStatFootballShot);
export const IconStatFootballShotOnGoal = later(
  () => IconStatFootballShotOnGoalModule.IconStatFootballShotOnGoal,
);
export const IconStatFootballYellowCard = later(
  () => IconStatFootballYellowCardModule.IconStatFootballYellowCard,
);
