export { BetBottomPanel } from '../card/BetBottomPanel';
export { BetsTypes } from '../filters/BetsTypes';
