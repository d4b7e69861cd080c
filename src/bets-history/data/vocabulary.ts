/** The main tabs of "My bets". */
export const EMainTabBetStatus = {
  /** Not settled yet. */
  Current: 'current',
  Computed: 'computed',
} as const;
export type EMainTabBetStatus = (typeof EMainTabBetStatus)[keyof typeof EMainTabBetStatus];

/** What there is to tell about the last sale. */
export const ECashoutStatusView = { NONE: 'none', SUCCESS: 'success', ERROR: 'error' } as const;
export type ECashoutStatusView = (typeof ECashoutStatusView)[keyof typeof ECashoutStatusView];

/** Of typed dates. */
export const CALENDAR_DATA_FORMAT = 'YYYY-MM-DD';

/** Keys of the statistics beside the types of bets. */
export const BETS_STATISTICS_EXTRA_KEYS = { TOTAL: 'total' } as const;
