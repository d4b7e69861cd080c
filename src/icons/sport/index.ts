import { deferredIcon, SPORT } from '../deferred-icon';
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

export const IconAllSports = whenDrawn(() => IconAllSportsModule.IconAllSports);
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
export const IconKarateJacket = deferredIcon(16, 16, (icons) => icons.sport.IconKarateJacket);
export const IconPelotaBasket = deferredIcon(16, 16, (icons) => icons.sport.IconPelotaBasket);
export const IconSlappingHand = deferredIcon(16, 16, (icons) => icons.sport.IconSlappingHand);
export const IconSportAmericanFootball = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportAmericanFootball,
);
export const IconSportAthletics = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportAthletics);
export const IconSportAustralianFootball = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportAustralianFootball,
);
export const IconSportBadminton = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBadminton);
export const IconSportBalls = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBalls);
export const IconSportBandy = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBandy);
export const IconSportBaseball = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBaseball);
export const IconSportBasketball3vs3 = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportBasketball3vs3,
);
export const IconSportBeachFootball = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportBeachFootball,
);
export const IconSportBeachHandball = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportBeachHandball,
);
export const IconSportBeachVolleyball = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportBeachVolleyball,
);
export const IconSportBiathlon = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBiathlon);
export const IconSportBiking = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBiking);
export const IconSportBilliards = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBilliards);
export const IconSportBingo = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBingo);
export const IconSportBiplane = deferredIcon(24, 24, (icons) => icons.sport.IconSportBiplane);
export const IconSportBobsled = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBobsled);
export const IconSportBowShooting = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBowShooting);
export const IconSportBowling = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBowling);
export const IconSportBox = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportBox);
export const IconSportBulletShooting = deferredIcon(16, 16, (icons) => icons.sport.IconSportBulletShooting);
export const IconSportCar = deferredIcon(24, 24, (icons) => icons.sport.IconSportCar);
export const IconSportChess = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportChess);
export const IconSportCricket = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportCricket);
export const IconSportCulture = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportCulture);
export const IconSportCurling = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportCurling);
export const IconSportCyberbasketball = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportCyberbasketball,
);
export const IconSportCyberfootball = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportCyberfootball,
);
export const IconSportCyberhockey = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportCyberhockey);
export const IconSportCybertennis = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportCybertennis);
export const IconSportDarts = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportDarts);
export const IconSportDiving = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportDiving);
export const IconSportDuathlon = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportDuathlon);
export const IconSportFieldHockey = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportFieldHockey);
export const IconSportFigureSkating = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportFigureSkating,
);
export const IconSportFishing = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportFishing);
export const IconSportFistFights = deferredIcon(24, 24, (icons) => icons.sport.IconSportFistFights);
export const IconSportFloorball = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportFloorball);
export const IconSportFormula1 = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportFormula1);
export const IconSportFreestyle = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportFreestyle);
export const IconSportFreestyleWrestling = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportFreestyleWrestling,
);
export const IconSportGaelicFootball = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportGaelicFootball,
);
export const IconSportGolf = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportGolf);
export const IconSportGrecoromanWrestling = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportGrecoromanWrestling,
);
export const IconSportGymnastic = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportGymnastic);
export const IconSportHandball = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportHandball);
export const IconSportHorseRacing = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportHorseRacing);
export const IconSportHurling = deferredIcon(24, 24, (icons) => icons.sport.IconSportHurling);
export const IconSportKabaddi = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportKabaddi);
export const IconSportLacrosse = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportLacrosse);
export const IconSportMMA = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportMMA);
export const IconSportMiniFootball = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportMiniFootball);
export const IconSportMixedMartialArts = deferredIcon(
  24,
  24,
  (icons) => icons.sport.IconSportMixedMartialArts,
);
export const IconSportModernPentathlon = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportModernPentathlon,
);
export const IconSportMoto = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportMoto);
export const IconSportNetball = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportNetball);
export const IconSportNordicCombined = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportNordicCombined,
);
export const IconSportOlympiad = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportOlympiad);
export const IconSportPesapallo = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportPesapallo);
export const IconSportPets = deferredIcon(24, 24, (icons) => icons.sport.IconSportPets);
export const IconSportPistolShooting = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportPistolShooting,
);
export const IconSportPolitics = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportPolitics);
export const IconSportRally = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportRally);
export const IconSportRowing = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportRowing);
export const IconSportRowingAcademic = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportRowingAcademic,
);
export const IconSportRugby = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportRugby);
export const IconSportSailing = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSailing);
export const IconSportSelect = deferredIcon(24, 24, (icons) => icons.sport.IconSportSelect);
export const IconSportSepaktakrau = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSepaktakrau);
export const IconSportShortHockey = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportShortHockey);
export const IconSportShortTrack = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportShortTrack);
export const IconSportSkateboarding = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportSkateboarding,
);
export const IconSportSkating = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSkating);
export const IconSportSkeleton = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSkeleton);
export const IconSportSkiJumping = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSkiJumping);
export const IconSportSkiing = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSkiing);
export const IconSportSleigh = deferredIcon(24, 24, (icons) => icons.sport.IconSportSleigh);
export const IconSportSnowboarding = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSnowboarding);
export const IconSportSoftball = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSoftball);
export const IconSportSpeedway = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSpeedway);
export const IconSportSquash = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSquash);
export const IconSportSwimming = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportSwimming);
export const IconSportSynchronizedSwimming = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportSynchronizedSwimming,
);
export const IconSportTeqball = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportTeqball);
export const IconSportTriathlon = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportTriathlon);
export const IconSportWaterPolo = deferredIcon(SPORT, SPORT, (icons) => icons.sport.IconSportWaterPolo);
export const IconSportWeightlifting = deferredIcon(
  SPORT,
  SPORT,
  (icons) => icons.sport.IconSportWeightlifting,
);
export const IconSportWrestling = deferredIcon(24, 24, (icons) => icons.sport.IconSportWrestling);
