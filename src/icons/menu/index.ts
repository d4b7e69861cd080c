import { following } from '../following';
import { whenDrawn } from '../frame';
import * as IconMenuProfileModule from './IconMenuProfile';

export const IconMenuProfile = whenDrawn(() => IconMenuProfileModule.IconMenuProfile);
export const IconMenuAnalytics = following(25, 24, (rest) => rest.menu.IconMenuAnalytics);
export const IconMenuBets = following(24, 24, (rest) => rest.menu.IconMenuBets);
export const IconMenuCasino = following(24, 24, (rest) => rest.menu.IconMenuCasino);
export const IconMenuFastGames = following(24, 24, (rest) => rest.menu.IconMenuFastGames);
export const IconMenuHome = following(24, 24, (rest) => rest.menu.IconMenuHome);
export const IconMenuLine = following(25, 24, (rest) => rest.menu.IconMenuLine);
export const IconMenuLive = following(25, 24, (rest) => rest.menu.IconMenuLive);
export const IconMenuProfileBust = following(25, 24, (rest) => rest.menu.IconMenuProfileBust);
export const IconMenuSport = following(24, 24, (rest) => rest.menu.IconMenuSport);
