export { computeEventProbabilitiesByMarketV2 } from './category-markets';
export { computeEventProbabilitiesByMarketV3 } from './virtual-markets';
