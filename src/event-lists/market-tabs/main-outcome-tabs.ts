// How the tabs over a list of odds are named where each stands for more than one market.

/** @kept */
export const MainOutcomeTabs = {
  Outcome: 'outcome',
  X1X2: '1X2X',
  Handicap: 'handicap',
  Total: 'total',
} as const;

/** @kept */
export const MainOutcomesTabs = {
  All: 'all',
  Handicap: 'handicap',
  Total: 'total',
  Goals: 'goals',
  Timings: 'timings',
  Favorite: '',
} as const;
