export { OddsPage, useAreOddsOutdated } from './OddsPage';
export { LONG as LONGEST_ODDS_AGE, SHORT as LONGEST_UNFOLLOWED } from './useIsOutdated';
