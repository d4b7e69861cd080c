export { OddsPage, useAreOddsOutdated } from './OddsPage';
