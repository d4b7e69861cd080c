import {
  DECELERATION_FACTOR,
  DEFAULT_STATISTIC_BOTTOM_SPACING,
  SHORTEN_HEIGHT,
  type StatisticsLayout,
} from './constants';

/** What a size is when the list has scrolled by `offset`: from `open` evenly to `folded`, where it stays. */
export const fold = (offset: number, distance: number, open: number, folded: number) => {
  'worklet';
  return open + (folded - open) * Math.min(Math.max(offset / distance, 0), 1);
};

/** The height of a whole layout of the statistics banner. */
export const foldLayout = (offset: number, openHeight: number, layout: StatisticsLayout) => {
  'worklet';
  const foldedHeight = SHORTEN_HEIGHT[layout];
  const distance =
    (openHeight - foldedHeight + DEFAULT_STATISTIC_BOTTOM_SPACING) * DECELERATION_FACTOR[layout];
  return fold(offset, distance, openHeight, foldedHeight);
};
