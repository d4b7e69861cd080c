import { later } from '@/ui/later';

export const BetGamesScreen = later(() => import('@/app/rest'), 'BetGames');
export const LiveGamesScreen = later(() => import('@/app/rest'), 'LiveGames');
export const TwainGamesScreen = later(() => import('@/app/rest'), 'TwainGames');
export const SportGamesScreen = later(() => import('@/app/rest'), 'SportGames');
export const TurboGamesScreen = later(() => import('@/app/rest'), 'TurboGames');
export const TurboGamesGame = later(() => import('@/app/rest'), 'TurboGamesGame');
