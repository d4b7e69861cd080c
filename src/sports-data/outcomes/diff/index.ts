export { applyOutcomesDiff } from './apply-outcomes-diff';
export { computeOutcomesDiff } from './compute-outcomes-diff';
export { areNamesOutdated } from './moved-odds';
export { getOutcomeKey } from './outcome-key';
