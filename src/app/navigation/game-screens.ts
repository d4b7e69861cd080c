import { later } from '@/ui/later';

export const BetGamesScreen = later(() => import('@/app/deferred'), 'BetGames');
export const LiveGamesScreen = later(() => import('@/app/deferred'), 'LiveGames');
export const TwainGamesScreen = later(() => import('@/app/deferred'), 'TwainGames');
export const SportGamesScreen = later(() => import('@/app/deferred'), 'SportGames');
export const TurboGamesScreen = later(() => import('@/app/deferred'), 'TurboGames');
export const TurboGamesGame = later(() => import('@/app/deferred'), 'TurboGamesGame');
