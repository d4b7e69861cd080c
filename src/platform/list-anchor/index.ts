import type { ViewStyle } from 'react-native';

/**
 * Returns styles for a `FlashList` whose upper part is covered by a header of the height `covered`. When rows above are
 * added or removed, the first row below the header then stays in place, instead of the first row behind it. The
 * transform has no effect on this, and only moves the rows back to where the user expects them.
 */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: {},
  scroller: { top: -covered, transform: [{ translateY: covered }] },
});
