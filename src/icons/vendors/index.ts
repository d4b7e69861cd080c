import { deferredIcon } from '../deferred-icon';

export const IconAviator = deferredIcon(40, 40, (icons) => icons.vendors.IconAviator);
export const IconAviatrix = deferredIcon(40, 40, (icons) => icons.vendors.IconAviatrix);
export const IconBetGames = deferredIcon(40, 40, (icons) => icons.vendors.IconBetGames);
export const IconCasino = deferredIcon(40, 40, (icons) => icons.vendors.IconCasino);
export const IconFastGames = deferredIcon(40, 40, (icons) => icons.vendors.IconFastGames);
export const IconKorvalin = deferredIcon(103, 18, (icons) => icons.vendors.IconKorvalin);
export const IconLiveGames = deferredIcon(40, 40, (icons) => icons.vendors.IconLiveGames);
export const IconQuelmarGames = deferredIcon(40, 40, (icons) => icons.vendors.IconQuelmarGames);
export const IconSportGames = deferredIcon(40, 40, (icons) => icons.vendors.IconSportGames);
export const IconTwainSport = deferredIcon(40, 40, (icons) => icons.vendors.IconTwainSport);
export const IconVirtualGames = deferredIcon(40, 40, (icons) => icons.vendors.IconVirtualGames);
export const IconVirtualGamesDark = deferredIcon(40, 40, (icons) => icons.vendors.IconVirtualGamesDark);
