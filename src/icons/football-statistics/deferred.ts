/*
 * Makes each statistic icon available by name while putting off the read of its component until
 * rendering. The function given to `whenDrawn` runs on each render of the wrapper and looks the
 * component up on the module's namespace. It finds the same component every time, so React keeps
 * the mounted icon between renders.
 */
import { whenDrawn } from '../frame';
import * as IconStatFootballCornerModule from './IconStatFootballCorner';
import * as IconStatFootballFoulsModule from './IconStatFootballFouls';
import * as IconStatFootballOffsideModule from './IconStatFootballOffside';
import * as IconStatFootballShotModule from './IconStatFootballShot';
import * as IconStatFootballShotOnGoalModule from './IconStatFootballShotOnGoal';
import * as IconStatFootballYellowCardModule from './IconStatFootballYellowCard';

export const IconStatFootballCorner = whenDrawn(() => IconStatFootballCornerModule.IconStatFootballCorner);
export const IconStatFootballFouls = whenDrawn(() => IconStatFootballFoulsModule.IconStatFootballFouls);
export const IconStatFootballOffside = whenDrawn(() => IconStatFootballOffsideModule.IconStatFootballOffside);
export const IconStatFootballShot = whenDrawn(() => IconStatFootballShotModule.IconStatFootballShot);
export const IconStatFootballShotOnGoal = whenDrawn(
  () => IconStatFootballShotOnGoalModule.IconStatFootballShotOnGoal,
);
export const IconStatFootballYellowCard = whenDrawn(
  () => IconStatFootballYellowCardModule.IconStatFootballYellowCard,
);
