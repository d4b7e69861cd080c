export const VirtualGameVendor = {
  Unknown: 'UNKNOWN',
  Sportsbook: 'SPORTSBOOK',
  BetGames: 'BET_GAMES',
  TurboGames: 'TURBO_GAMES',
  SportGames: 'SPORT_GAMES',
  LiveGames: 'LIVE_GAMES',
  Slotegrator: 'SLOTEGRATOR',
  TwainSport: 'TWAIN_SPORT',
  Casino: 'CASINO',
  Oddingg: 'ODDINGG',
  BetRadarVirtualSports: 'BET_RADAR_VIRTUAL_SPORTS',
  Frigg: 'FRIGG',
  External: 'EXTERNAL',
  ExternalSportGames: 'EXTERNAL_SPORT_GAMES',
  ExternalOddingg: 'EXTERNAL_ODDINGG',
} as const;
export type VirtualGameVendor = (typeof VirtualGameVendor)[keyof typeof VirtualGameVendor];
