import type { ViewStyle } from 'react-native';

/**
 * Returns styles for a `FlashList` whose upper part is covered by a header of the height `covered`. When rows above are
 * added or removed, the first row below the header then stays in place, instead of the first row behind it. `top` has
 * this effect, but also moves the list up by the height of the header. The transform moves the list down again.
 */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: {},
  scroller: { top: -covered, transform: [{ translateY: covered }] },
});
