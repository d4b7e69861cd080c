/*
 * Public entry for the menu icons. IconMenuProfile is imported statically and looked up through a
 * callback; the others go through deferredIcon, which gets a width, a height and a selector into
 * the menu group.
 */
import { deferredIcon } from '../deferred-icon';
import { whenDrawn } from '../frame';
import * as IconMenuProfileModule from './IconMenuProfile';

export const IconMenuProfile = whenDrawn(() => IconMenuProfileModule.IconMenuProfile);
/**
 * The box is stated here as well as in the drawing, so 25 by 24 must be changed in both places.
 */
export const IconMenuAnalytics = deferredIcon(25, 24, (icons) => icons.menu.IconMenuAnalytics);
export const IconMenuBets = deferredIcon(24, 24, (icons) => icons.menu.IconMenuBets);
export const IconMenuCasino = deferredIcon(24, 24, (icons) => icons.menu.IconMenuCasino);
export const IconMenuFastGames = deferredIcon(24, 24, (icons) => icons.menu.IconMenuFastGames);
export const IconMenuHome = deferredIcon(24, 24, (icons) => icons.menu.IconMenuHome);
export const IconMenuLine = deferredIcon(25, 24, (icons) => icons.menu.IconMenuLine);
export const IconMenuLive = deferredIcon(25, 24, (icons) => icons.menu.IconMenuLive);
export const IconMenuProfileBust = deferredIcon(25, 24, (icons) => icons.menu.IconMenuProfileBust);
export const IconMenuSport = deferredIcon(24, 24, (icons) => icons.menu.IconMenuSport);
