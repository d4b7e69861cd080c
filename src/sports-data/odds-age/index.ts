export { MAX_ODDS_AGE_AFTER_PAUSE_MS, MAX_ODDS_AGE_MS } from './limits';
export { OddsPage, useAreOddsOutdated } from './OddsPage';
