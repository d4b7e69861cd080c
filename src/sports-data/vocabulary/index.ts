export { CLIENT_FILTERED_PROBS_MAP, HOT_PROBS_MARKETS_OUTCOMES_MAP, type HotMarketCell } from './hot-markets';
export {
  getEventProbabilityByMarketKey,
  getMainOutcomeProbability,
  getMainOutcomeTypeId,
  getProbabilityParameterValue,
} from './lookups';
export { type MainOutcomeCode, type MainOutcomeTypeKey, MainOutcomeTypes } from './main-outcome-types';
