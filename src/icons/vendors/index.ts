import { following } from '../following';

export const IconAviator = following(40, 40, (rest) => rest.vendors.IconAviator);
export const IconAviatrix = following(40, 40, (rest) => rest.vendors.IconAviatrix);
export const IconBetGames = following(40, 40, (rest) => rest.vendors.IconBetGames);
export const IconCasino = following(40, 40, (rest) => rest.vendors.IconCasino);
export const IconFastGames = following(40, 40, (rest) => rest.vendors.IconFastGames);
export const IconKorvalin = following(103, 18, (rest) => rest.vendors.IconKorvalin);
export const IconLiveGames = following(40, 40, (rest) => rest.vendors.IconLiveGames);
export const IconQuelmarGames = following(40, 40, (rest) => rest.vendors.IconQuelmarGames);
export const IconSportGames = following(40, 40, (rest) => rest.vendors.IconSportGames);
export const IconTwainSport = following(40, 40, (rest) => rest.vendors.IconTwainSport);
export const IconVirtualGames = following(40, 40, (rest) => rest.vendors.IconVirtualGames);
export const IconVirtualGamesDark = following(40, 40, (rest) => rest.vendors.IconVirtualGamesDark);
