/*
 * Public entry for the sport icons, which reach callers by two routes. A first group is imported
 * statically and wrapped in whenDrawn, with a callback that reads the icon from its module. The
 * rest go through deferredIcon, which gets a width, a height and a selector, so this module does
 * not import those drawings itself. The selector reads from icons.sport, matching the sport group
 * that rest.ts exports. Moving an icon between the routes means changing both its import and its
 * export here.
 */
import { deferredIcon, SPORT_ICON_SIZE } from '../deferred-icon';
import { whenDrawn } from '../frame';
import * as IconAllSportsModule from './IconAllSports';
import * as IconSportBasketballModule from './IconSportBasketball';
import * as IconSportCybersportModule from './IconSportCybersport';
import * as IconSportFootballModule from './IconSportFootball';
import * as IconSportHockeyModule from './IconSportHockey';
import * as IconSportKarateModule from './IconSportKarate';
import * as IconSportPelotaModule from './IconSportPelota';
import * as IconSportSlapModule from './IconSportSlap';
import * as IconSportTableTennisModule from './IconSportTableTennis';
import * as IconSportTennisModule from './IconSportTennis';
import * as IconSportUnknownModule from './IconSportUnknown';
import * as IconSportVolleyballModule from './IconSportVolleyball';

/**
 * The callback reads the export from the module namespace when it is called, not while this line
 * runs. Passing the icon directly would need its value already at load time.
 */
export const IconAllSports = whenDrawn(() => IconAllSportsModule.IconAllSports);
/**
 * No size is given on this route, unlike deferredIcon; the callback hands over the icon alone.
 */
export const IconSportBasketball = whenDrawn(() => IconSportBasketballModule.IconSportBasketball);
export const IconSportCybersport = whenDrawn(() => IconSportCybersportModule.IconSportCybersport);
export const IconSportFootball = whenDrawn(() => IconSportFootballModule.IconSportFootball);
export const IconSportHockey = whenDrawn(() => IconSportHockeyModule.IconSportHockey);
export const IconSportKarate = whenDrawn(() => IconSportKarateModule.IconSportKarate);
export const IconSportPelota = whenDrawn(() => IconSportPelotaModule.IconSportPelota);
export const IconSportSlap = whenDrawn(() => IconSportSlapModule.IconSportSlap);
export const IconSportTableTennis = whenDrawn(() => IconSportTableTennisModule.IconSportTableTennis);
export const IconSportTennis = whenDrawn(() => IconSportTennisModule.IconSportTennis);
export const IconSportUnknown = whenDrawn(() => IconSportUnknownModule.IconSportUnknown);
export const IconSportVolleyball = whenDrawn(() => IconSportVolleyballModule.IconSportVolleyball);
/**
 * The three 16 by 16 drawings from here are the artwork that the karate, pelota and slap icons
 * pass through inset. They are exported under their own names too, so they can also be used
 * without the inset.
 */
export const IconKarateJacket = deferredIcon(16, 16, (icons) => icons.sport.IconKarateJacket);
export const IconPelotaBasket = deferredIcon(16, 16, (icons) => icons.sport.IconPelotaBasket);
export const IconSlappingHand = deferredIcon(16, 16, (icons) => icons.sport.IconSlappingHand);
/**
 * Most sport icons take SPORT_ICON_SIZE for both width and height, giving a square box. Changing
 * that constant resizes the box of each entry that uses it, but not of the entries written with
 * plain numbers.
 */
export const IconSportAmericanFootball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportAmericanFootball,
);
export const IconSportAthletics = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportAthletics,
);
export const IconSportAustralianFootball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportAustralianFootball,
);
export const IconSportBadminton = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBadminton,
);
/**
 * The drawing behind this entry is made by sportDrawing, which is given no size of its own, so the
 * box is named here through the shared constant.
 */
export const IconSportBalls = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBalls,
);
export const IconSportBandy = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBandy,
);
export const IconSportBaseball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBaseball,
);
/**
 * Deferred, although the ordinary basketball icon above is imported statically; the two variants
 * therefore take different routes to the caller.
 */
export const IconSportBasketball3vs3 = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBasketball3vs3,
);
export const IconSportBeachFootball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBeachFootball,
);
export const IconSportBeachHandball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBeachHandball,
);
/**
 * The same split as with basketball: the beach variant is deferred while IconSportVolleyball is
 * bound to a static import.
 */
export const IconSportBeachVolleyball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBeachVolleyball,
);
export const IconSportBiathlon = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBiathlon,
);
export const IconSportBiking = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBiking,
);
/**
 * Like the balls icon, this one is built by sportDrawing with a new and an old variant; the choice
 * between them is not made here.
 */
export const IconSportBilliards = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBilliards,
);
export const IconSportBingo = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBingo,
);
/**
 * Uses plain numbers because its drawing is declared as drawing(24, 24, ...). The size here has to
 * follow that declaration and not the shared sport constant.
 */
export const IconSportBiplane = deferredIcon(24, 24, (icons) => icons.sport.IconSportBiplane);
export const IconSportBobsled = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBobsled,
);
export const IconSportBowShooting = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBowShooting,
);
export const IconSportBowling = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBowling,
);
export const IconSportBox = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportBox,
);
/**
 * A 16 by 16 exception, matching the size given to drawing in its own module. Putting 24 here
 * would make the two sizes disagree.
 */
export const IconSportBulletShooting = deferredIcon(16, 16, (icons) => icons.sport.IconSportBulletShooting);
/**
 * Another fixed 24 by 24 box that a change to SPORT_ICON_SIZE leaves alone.
 */
export const IconSportCar = deferredIcon(24, 24, (icons) => icons.sport.IconSportCar);
export const IconSportChess = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportChess,
);
export const IconSportCricket = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportCricket,
);
export const IconSportCulture = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportCulture,
);
export const IconSportCurling = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportCurling,
);
/**
 * The cyber variants of single sports are deferred, while the general IconSportCybersport belongs
 * to the static group above.
 */
export const IconSportCyberbasketball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportCyberbasketball,
);
export const IconSportCyberfootball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportCyberfootball,
);
export const IconSportCyberhockey = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportCyberhockey,
);
export const IconSportCybertennis = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportCybertennis,
);
export const IconSportDarts = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportDarts,
);
export const IconSportDiving = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportDiving,
);
/**
 * Comes from sportDrawing, so it pairs with the shared size constant and not with numbers of its
 * own.
 */
export const IconSportDuathlon = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportDuathlon,
);
export const IconSportFieldHockey = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportFieldHockey,
);
export const IconSportFigureSkating = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportFigureSkating,
);
export const IconSportFishing = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportFishing,
);
/**
 * Its module passes 24 and 24 to drawing, and this entry repeats them.
 */
export const IconSportFistFights = deferredIcon(24, 24, (icons) => icons.sport.IconSportFistFights);
export const IconSportFloorball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportFloorball,
);
export const IconSportFormula1 = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportFormula1,
);
export const IconSportFreestyle = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportFreestyle,
);
/**
 * Wrestling icons do not share one sizing rule: this one follows SPORT_ICON_SIZE, while
 * IconSportWrestling near the end is fixed at 24 by 24.
 */
export const IconSportFreestyleWrestling = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportFreestyleWrestling,
);
export const IconSportGaelicFootball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportGaelicFootball,
);
export const IconSportGolf = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportGolf,
);
export const IconSportGrecoromanWrestling = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportGrecoromanWrestling,
);
/**
 * Backed by sportDrawing, hence the shared constant for both sides.
 */
export const IconSportGymnastic = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportGymnastic,
);
export const IconSportHandball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportHandball,
);
export const IconSportHorseRacing = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportHorseRacing,
);
/**
 * Fixed at 24 by 24 to agree with its drawing call, in contrast to the neighbours that follow the
 * constant.
 */
export const IconSportHurling = deferredIcon(24, 24, (icons) => icons.sport.IconSportHurling);
export const IconSportKabaddi = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportKabaddi,
);
export const IconSportLacrosse = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportLacrosse,
);
/**
 * Distinct from IconSportMixedMartialArts below: this one selects a different drawing and takes
 * the shared size, so the two names are not interchangeable.
 */
export const IconSportMMA = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportMMA,
);
export const IconSportMiniFootball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportMiniFootball,
);
/**
 * Written over several lines like its neighbours, but the box is a literal 24 by 24, so it does
 * not follow SPORT_ICON_SIZE.
 */
export const IconSportMixedMartialArts = deferredIcon(
  24,
  24,
  (icons) => icons.sport.IconSportMixedMartialArts,
);
export const IconSportModernPentathlon = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportModernPentathlon,
);
export const IconSportMoto = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportMoto,
);
export const IconSportNetball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportNetball,
);
export const IconSportNordicCombined = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportNordicCombined,
);
export const IconSportOlympiad = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportOlympiad,
);
export const IconSportPesapallo = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportPesapallo,
);
/**
 * A literal 24 by 24 box, independent of the shared constant.
 */
export const IconSportPets = deferredIcon(24, 24, (icons) => icons.sport.IconSportPets);
export const IconSportPistolShooting = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportPistolShooting,
);
export const IconSportPolitics = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportPolitics,
);
export const IconSportRally = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportRally,
);
/**
 * Rowing and academic rowing are separate exports with separate selectors, although both drawings
 * come from sportDrawing and take the shared size.
 */
export const IconSportRowing = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportRowing,
);
export const IconSportRowingAcademic = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportRowingAcademic,
);
export const IconSportRugby = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportRugby,
);
export const IconSportSailing = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSailing,
);
/**
 * Its drawing uses coordinates laid out for a 24 by 24 box, with the longest bar starting at x 2
 * and running 20 units, so the same box is stated here.
 */
export const IconSportSelect = deferredIcon(24, 24, (icons) => icons.sport.IconSportSelect);
export const IconSportSepaktakrau = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSepaktakrau,
);
export const IconSportShortHockey = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportShortHockey,
);
/**
 * Uses the shared size, as its drawing is made by sportDrawing; the sleigh icon below, made by
 * drawing, states its own.
 */
export const IconSportShortTrack = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportShortTrack,
);
export const IconSportSkateboarding = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSkateboarding,
);
export const IconSportSkating = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSkating,
);
export const IconSportSkeleton = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSkeleton,
);
export const IconSportSkiJumping = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSkiJumping,
);
export const IconSportSkiing = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSkiing,
);
/**
 * Repeats the 24 by 24 passed to drawing in its module; change both together.
 */
export const IconSportSleigh = deferredIcon(24, 24, (icons) => icons.sport.IconSportSleigh);
export const IconSportSnowboarding = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSnowboarding,
);
export const IconSportSoftball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSoftball,
);
/**
 * A sportDrawing icon, so its box comes from the shared constant.
 */
export const IconSportSpeedway = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSpeedway,
);
export const IconSportSquash = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSquash,
);
export const IconSportSwimming = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSwimming,
);
/**
 * The selector, not the exported name, decides which drawing is picked, so a rename has to reach
 * both, as well as the sport group it reads from.
 */
export const IconSportSynchronizedSwimming = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportSynchronizedSwimming,
);
export const IconSportTeqball = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportTeqball,
);
export const IconSportTriathlon = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportTriathlon,
);
export const IconSportWaterPolo = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportWaterPolo,
);
export const IconSportWeightlifting = deferredIcon(
  SPORT_ICON_SIZE,
  SPORT_ICON_SIZE,
  (icons) => icons.sport.IconSportWeightlifting,
);
/**
 * The last of the fixed 24 by 24 entries, again mirroring the size in its own drawing call.
 */
export const IconSportWrestling = deferredIcon(24, 24, (icons) => icons.sport.IconSportWrestling);
