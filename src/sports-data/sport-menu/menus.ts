/** The lists in which event cards appear. */
export const EPageEvent = {
  MainPageEvent: 'MainPageEvent',
  SportPageLiveEvent: 'SportPageLiveEvent',
  SportPageLineEvent: 'SportPageLineEvent',
  SportPageFavoriteEvents: 'SportPageFavoriteEvents',
} as const;
export type EPageEvent = (typeof EPageEvent)[keyof typeof EPageEvent];

// Each menu of sports has one tab per sport. The route of a tab consists of the menu's name and the sport's id, such as
// "LiveTables100".

export const LineTournamentScreenName = { LineTournaments: 'LineTournaments' } as const;
export const LiveTablesScreenName = { LiveTables: 'LiveTables' } as const;
export const EFavoritesEventsScreenName = { FavoritesEventsScreen: 'FavoritesEventsScreen' } as const;
