// Names for market tabs that each combine several markets.

/**
 * @kept Not used by this app, but by other apps that share this code and whose tabs combine several markets above an
 * event list.
 */
export const MainOutcomeTabs = {
  Outcome: 'outcome',
  X1X2: '1X2X',
  Handicap: 'handicap',
  Total: 'total',
} as const;

/**
 * @kept Not used by this app, but by other apps that share this code and whose tabs combine several markets on the page
 * of an event.
 */
export const MainOutcomesTabs = {
  All: 'all',
  Handicap: 'handicap',
  Total: 'total',
  Goals: 'goals',
  Timings: 'timings',
  Favorite: '',
} as const;
