import type { ImageRequireSource } from 'react-native';
import aviator from '@/assets/images/virtualGames/TurboGames/aviator.png';
import dice from '@/assets/images/virtualGames/TurboGames/dice.png';
import goal from '@/assets/images/virtualGames/TurboGames/goal.png';
import hilo from '@/assets/images/virtualGames/TurboGames/hilo.png';
import keno from '@/assets/images/virtualGames/TurboGames/keno.png';
import mines from '@/assets/images/virtualGames/TurboGames/mines.png';
import miniRoulette from '@/assets/images/virtualGames/TurboGames/miniRoulette.png';
import plinko from '@/assets/images/virtualGames/TurboGames/plinko.png';

/** The ids by which the company TurboGames identifies its games. */
export const ETurboGamesIds = {
  AVIATOR: 'aviator',
  DICE: 'dice',
  GOAL: 'goal',
  PLINKO: 'plinko',
  MINES: 'mines',
  HI_LO: 'hi-lo',
  KENO: 'keno',
  MINE_ROULETTE: 'mini-roulette',
} as const;
export type ETurboGamesIds = (typeof ETurboGamesIds)[keyof typeof ETurboGamesIds];

/** The games in the order in which the user sees them. */
export const TURBO_GAMES_LIST: readonly { gameId: ETurboGamesIds; iconSrc: ImageRequireSource }[] = [
  { gameId: ETurboGamesIds.AVIATOR, iconSrc: aviator },
  { gameId: ETurboGamesIds.DICE, iconSrc: dice },
  { gameId: ETurboGamesIds.GOAL, iconSrc: goal },
  { gameId: ETurboGamesIds.HI_LO, iconSrc: hilo },
  { gameId: ETurboGamesIds.KENO, iconSrc: keno },
  { gameId: ETurboGamesIds.MINE_ROULETTE, iconSrc: miniRoulette },
  { gameId: ETurboGamesIds.MINES, iconSrc: mines },
  { gameId: ETurboGamesIds.PLINKO, iconSrc: plinko },
];
