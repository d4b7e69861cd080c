import {
  DECELERATION_FACTOR,
  DEFAULT_STATISTIC_BOTTOM_SPACING,
  SHORTEN_HEIGHT,
  type StatisticsLayout,
} from './constants';

/**
 * Returns a size between `open` and `folded`, depending on how far the list of markets has scrolled. After `distance`,
 * the size stays at `folded`.
 */
export const fold = (offset: number, distance: number, open: number, folded: number) => {
  'worklet';
  return open + (folded - open) * Math.min(Math.max(offset / distance, 0), 1);
};

/** Returns the current height of the statistics banner, which shrinks while the user scrolls the list of markets. */
export const foldLayout = (offset: number, openHeight: number, layout: StatisticsLayout) => {
  'worklet';
  const foldedHeight = SHORTEN_HEIGHT[layout];
  const distance =
    (openHeight - foldedHeight + DEFAULT_STATISTIC_BOTTOM_SPACING) * DECELERATION_FACTOR[layout];
  return fold(offset, distance, openHeight, foldedHeight);
};
