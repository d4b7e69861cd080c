export { hasShortName } from './named-market';
export { getEventProbabilityOutcomeNameV3 } from './outcome-name';
export { getOutcomeParameterValue, getScoreName, outcomeHasParams } from './outcome-parameters';
