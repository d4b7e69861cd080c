/** The main tabs of "My bets". */
export const EMainTabBetStatus = {
  /** Bets whose result isn't known yet. */
  Current: 'current',
  Computed: 'computed',
} as const;
export type EMainTabBetStatus = (typeof EMainTabBetStatus)[keyof typeof EMainTabBetStatus];

/** The result of the last cash-out. */
export const ECashoutStatusView = { NONE: 'none', SUCCESS: 'success', ERROR: 'error' } as const;
export type ECashoutStatusView = (typeof ECashoutStatusView)[keyof typeof ECashoutStatusView];

/** The format of dates that the user types. */
export const CALENDAR_DATA_FORMAT = 'YYYY-MM-DD';

/** The statistics about running bets have a key for each type of bet, and this key for all types together. */
export const BETS_STATISTICS_EXTRA_KEYS = { TOTAL: 'total' } as const;
