import { later } from '@/ui/later';

export const BetGamesScreen = later(() => import('@/external-games/vendors/BetGames'), 'BetGames');
export const LiveGamesScreen = later(() => import('@/external-games/vendors/LiveGames'), 'LiveGames');
export const TwainGamesScreen = later(() => import('@/external-games/vendors/TwainGames'), 'TwainGames');
export const SportGamesScreen = later(() => import('@/external-games/vendors/SportGames'), 'SportGames');
export const TurboGamesScreen = later(() => import('@/external-games/vendors/TurboGames'), 'TurboGames');
export const TurboGamesGame = later(
  () => import('@/external-games/vendors/TurboGamesGame'),
  'TurboGamesGame',
);
