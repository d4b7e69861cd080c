/**
 * @kept Not used by this app, but by other apps that share this code. The tabs for markets above a list of events, such
 * as the tab for handicaps.
 */
export const MainOutcomeTabs = {
  Outcome: 'outcome',
  X1X2: '1X2X',
  Handicap: 'handicap',
  Total: 'total',
} as const;

/**
 * @kept Not used by this app, but by other apps that share this code. The tabs for markets on the page of an event,
 * such as the tab for goals.
 */
export const MainOutcomesTabs = {
  All: 'all',
  Handicap: 'handicap',
  Total: 'total',
  Goals: 'goals',
  Timings: 'timings',
  Favorite: '',
} as const;
