import { following, SPORT } from '../following';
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
export const IconKarateJacket = following(16, 16, (rest) => rest.sport.IconKarateJacket);
export const IconPelotaBasket = following(16, 16, (rest) => rest.sport.IconPelotaBasket);
export const IconSlappingHand = following(16, 16, (rest) => rest.sport.IconSlappingHand);
export const IconSportAmericanFootball = following(
  SPORT,
  SPORT,
  (rest) => rest.sport.IconSportAmericanFootball,
);
export const IconSportAthletics = following(SPORT, SPORT, (rest) => rest.sport.IconSportAthletics);
export const IconSportAustralianFootball = following(
  SPORT,
  SPORT,
  (rest) => rest.sport.IconSportAustralianFootball,
);
export const IconSportBadminton = following(SPORT, SPORT, (rest) => rest.sport.IconSportBadminton);
export const IconSportBalls = following(SPORT, SPORT, (rest) => rest.sport.IconSportBalls);
export const IconSportBandy = following(SPORT, SPORT, (rest) => rest.sport.IconSportBandy);
export const IconSportBaseball = following(SPORT, SPORT, (rest) => rest.sport.IconSportBaseball);
export const IconSportBasketball3vs3 = following(SPORT, SPORT, (rest) => rest.sport.IconSportBasketball3vs3);
export const IconSportBeachFootball = following(SPORT, SPORT, (rest) => rest.sport.IconSportBeachFootball);
export const IconSportBeachHandball = following(SPORT, SPORT, (rest) => rest.sport.IconSportBeachHandball);
export const IconSportBeachVolleyball = following(
  SPORT,
  SPORT,
  (rest) => rest.sport.IconSportBeachVolleyball,
);
export const IconSportBiathlon = following(SPORT, SPORT, (rest) => rest.sport.IconSportBiathlon);
export const IconSportBiking = following(SPORT, SPORT, (rest) => rest.sport.IconSportBiking);
export const IconSportBilliards = following(SPORT, SPORT, (rest) => rest.sport.IconSportBilliards);
export const IconSportBingo = following(SPORT, SPORT, (rest) => rest.sport.IconSportBingo);
export const IconSportBiplane = following(24, 24, (rest) => rest.sport.IconSportBiplane);
export const IconSportBobsled = following(SPORT, SPORT, (rest) => rest.sport.IconSportBobsled);
export const IconSportBowShooting = following(SPORT, SPORT, (rest) => rest.sport.IconSportBowShooting);
export const IconSportBowling = following(SPORT, SPORT, (rest) => rest.sport.IconSportBowling);
export const IconSportBox = following(SPORT, SPORT, (rest) => rest.sport.IconSportBox);
export const IconSportBulletShooting = following(16, 16, (rest) => rest.sport.IconSportBulletShooting);
export const IconSportCar = following(24, 24, (rest) => rest.sport.IconSportCar);
export const IconSportChess = following(SPORT, SPORT, (rest) => rest.sport.IconSportChess);
export const IconSportCricket = following(SPORT, SPORT, (rest) => rest.sport.IconSportCricket);
export const IconSportCulture = following(SPORT, SPORT, (rest) => rest.sport.IconSportCulture);
export const IconSportCurling = following(SPORT, SPORT, (rest) => rest.sport.IconSportCurling);
export const IconSportCyberbasketball = following(
  SPORT,
  SPORT,
  (rest) => rest.sport.IconSportCyberbasketball,
);
export const IconSportCyberfootball = following(SPORT, SPORT, (rest) => rest.sport.IconSportCyberfootball);
export const IconSportCyberhockey = following(SPORT, SPORT, (rest) => rest.sport.IconSportCyberhockey);
export const IconSportCybertennis = following(SPORT, SPORT, (rest) => rest.sport.IconSportCybertennis);
export const IconSportDarts = following(SPORT, SPORT, (rest) => rest.sport.IconSportDarts);
export const IconSportDiving = following(SPORT, SPORT, (rest) => rest.sport.IconSportDiving);
export const IconSportDuathlon = following(SPORT, SPORT, (rest) => rest.sport.IconSportDuathlon);
export const IconSportFieldHockey = following(SPORT, SPORT, (rest) => rest.sport.IconSportFieldHockey);
export const IconSportFigureSkating = following(SPORT, SPORT, (rest) => rest.sport.IconSportFigureSkating);
export const IconSportFishing = following(SPORT, SPORT, (rest) => rest.sport.IconSportFishing);
export const IconSportFistFights = following(24, 24, (rest) => rest.sport.IconSportFistFights);
export const IconSportFloorball = following(SPORT, SPORT, (rest) => rest.sport.IconSportFloorball);
export const IconSportFormula1 = following(SPORT, SPORT, (rest) => rest.sport.IconSportFormula1);
export const IconSportFreestyle = following(SPORT, SPORT, (rest) => rest.sport.IconSportFreestyle);
export const IconSportFreestyleWrestling = following(
  SPORT,
  SPORT,
  (rest) => rest.sport.IconSportFreestyleWrestling,
);
export const IconSportGaelicFootball = following(SPORT, SPORT, (rest) => rest.sport.IconSportGaelicFootball);
export const IconSportGolf = following(SPORT, SPORT, (rest) => rest.sport.IconSportGolf);
export const IconSportGrecoromanWrestling = following(
  SPORT,
  SPORT,
  (rest) => rest.sport.IconSportGrecoromanWrestling,
);
export const IconSportGymnastic = following(SPORT, SPORT, (rest) => rest.sport.IconSportGymnastic);
export const IconSportHandball = following(SPORT, SPORT, (rest) => rest.sport.IconSportHandball);
export const IconSportHorseRacing = following(SPORT, SPORT, (rest) => rest.sport.IconSportHorseRacing);
export const IconSportHurling = following(24, 24, (rest) => rest.sport.IconSportHurling);
export const IconSportKabaddi = following(SPORT, SPORT, (rest) => rest.sport.IconSportKabaddi);
export const IconSportLacrosse = following(SPORT, SPORT, (rest) => rest.sport.IconSportLacrosse);
export const IconSportMMA = following(SPORT, SPORT, (rest) => rest.sport.IconSportMMA);
export const IconSportMiniFootball = following(SPORT, SPORT, (rest) => rest.sport.IconSportMiniFootball);
export const IconSportMixedMartialArts = following(24, 24, (rest) => rest.sport.IconSportMixedMartialArts);
export const IconSportModernPentathlon = following(
  SPORT,
  SPORT,
  (rest) => rest.sport.IconSportModernPentathlon,
);
export const IconSportMoto = following(SPORT, SPORT, (rest) => rest.sport.IconSportMoto);
export const IconSportNetball = following(SPORT, SPORT, (rest) => rest.sport.IconSportNetball);
export const IconSportNordicCombined = following(SPORT, SPORT, (rest) => rest.sport.IconSportNordicCombined);
export const IconSportOlympiad = following(SPORT, SPORT, (rest) => rest.sport.IconSportOlympiad);
export const IconSportPesapallo = following(SPORT, SPORT, (rest) => rest.sport.IconSportPesapallo);
export const IconSportPets = following(24, 24, (rest) => rest.sport.IconSportPets);
export const IconSportPistolShooting = following(SPORT, SPORT, (rest) => rest.sport.IconSportPistolShooting);
export const IconSportPolitics = following(SPORT, SPORT, (rest) => rest.sport.IconSportPolitics);
export const IconSportRally = following(SPORT, SPORT, (rest) => rest.sport.IconSportRally);
export const IconSportRowing = following(SPORT, SPORT, (rest) => rest.sport.IconSportRowing);
export const IconSportRowingAcademic = following(SPORT, SPORT, (rest) => rest.sport.IconSportRowingAcademic);
export const IconSportRugby = following(SPORT, SPORT, (rest) => rest.sport.IconSportRugby);
export const IconSportSailing = following(SPORT, SPORT, (rest) => rest.sport.IconSportSailing);
export const IconSportSelect = following(24, 24, (rest) => rest.sport.IconSportSelect);
export const IconSportSepaktakrau = following(SPORT, SPORT, (rest) => rest.sport.IconSportSepaktakrau);
export const IconSportShortHockey = following(SPORT, SPORT, (rest) => rest.sport.IconSportShortHockey);
export const IconSportShortTrack = following(SPORT, SPORT, (rest) => rest.sport.IconSportShortTrack);
export const IconSportSkateboarding = following(SPORT, SPORT, (rest) => rest.sport.IconSportSkateboarding);
export const IconSportSkating = following(SPORT, SPORT, (rest) => rest.sport.IconSportSkating);
export const IconSportSkeleton = following(SPORT, SPORT, (rest) => rest.sport.IconSportSkeleton);
export const IconSportSkiJumping = following(SPORT, SPORT, (rest) => rest.sport.IconSportSkiJumping);
export const IconSportSkiing = following(SPORT, SPORT, (rest) => rest.sport.IconSportSkiing);
export const IconSportSleigh = following(24, 24, (rest) => rest.sport.IconSportSleigh);
export const IconSportSnowboarding = following(SPORT, SPORT, (rest) => rest.sport.IconSportSnowboarding);
export const IconSportSoftball = following(SPORT, SPORT, (rest) => rest.sport.IconSportSoftball);
export const IconSportSpeedway = following(SPORT, SPORT, (rest) => rest.sport.IconSportSpeedway);
export const IconSportSquash = following(SPORT, SPORT, (rest) => rest.sport.IconSportSquash);
export const IconSportSwimming = following(SPORT, SPORT, (rest) => rest.sport.IconSportSwimming);
export const IconSportSynchronizedSwimming = following(
  SPORT,
  SPORT,
  (rest) => rest.sport.IconSportSynchronizedSwimming,
);
export const IconSportTeqball = following(SPORT, SPORT, (rest) => rest.sport.IconSportTeqball);
export const IconSportTriathlon = following(SPORT, SPORT, (rest) => rest.sport.IconSportTriathlon);
export const IconSportWaterPolo = following(SPORT, SPORT, (rest) => rest.sport.IconSportWaterPolo);
export const IconSportWeightlifting = following(SPORT, SPORT, (rest) => rest.sport.IconSportWeightlifting);
export const IconSportWrestling = following(24, 24, (rest) => rest.sport.IconSportWrestling);
