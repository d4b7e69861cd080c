export { OddsPage, useAreOddsOutdated } from './OddsPage';
export { LONG as LONGEST_ODDS_AGE } from './useIsOutdated';
