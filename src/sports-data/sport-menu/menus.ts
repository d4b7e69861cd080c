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
