export { applyOutcomesDiff } from './apply-outcomes-diff';
export { computeOutcomesDiff } from './compute-outcomes-diff';
export { getOutcomeKey } from './outcome-key';
