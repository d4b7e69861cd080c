import { ESportsCounterType } from '../counters/counter-types';

export const ESportsMenuTabTypes = {
  LINE: 'line',
  LIVE: 'live',
  FAVORITES: 'favorites',
  CALENDAR: 'calendar',
} as const;
export type ESportsMenuTabTypes = (typeof ESportsMenuTabTypes)[keyof typeof ESportsMenuTabTypes];

export const ESportsMenuTypes = { Line: 'line', Live: 'live', Favorites: 'favorites' } as const;
export type ESportsMenuTypes = (typeof ESportsMenuTypes)[keyof typeof ESportsMenuTypes];

/** Whose list an event card stands in. */
export const EPageEvent = {
  MainPageEvent: 'MainPageEvent',
  SportPageLiveEvent: 'SportPageLiveEvent',
  SportPageLineEvent: 'SportPageLineEvent',
  SportPageFavoriteEvents: 'SportPageFavoriteEvents',
} as const;
export type EPageEvent = (typeof EPageEvent)[keyof typeof EPageEvent];

// Each sport has a tab of its own in every menu: its route is the menu's name and the sport's id, "LiveTables100".

export const LineTournamentScreenName = { LineTournaments: 'LineTournaments' } as const;
export const LiveTablesScreenName = { LiveTables: 'LiveTables' } as const;
export const EFavoritesEventsScreenName = { FavoritesEventsScreen: 'FavoritesEventsScreen' } as const;

const COUNTER_TYPES = {
  [ESportsMenuTabTypes.LINE]: ESportsCounterType.LINE,
  [ESportsMenuTabTypes.LIVE]: ESportsCounterType.LIVE,
  [ESportsMenuTabTypes.CALENDAR]: ESportsCounterType.LIVE,
  [ESportsMenuTabTypes.FAVORITES]: undefined,
};

/** The counters of the sports in a menu; favourites have none. */
export const getMenuTabSportsCounterType = (menuTab: ESportsMenuTabTypes) => COUNTER_TYPES[menuTab];
