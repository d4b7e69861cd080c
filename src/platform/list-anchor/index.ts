import type { ViewStyle } from 'react-native';

/**
 * Returns styles for a `FlashList` whose upper part is covered by a header of the height `covered`. When rows above are
 * added or removed, the first row below the header then stays in place. The negative `top` makes the list treat this
 * row as its first visible one, and the transform undoes the shift on the screen.
 */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: {},
  scroller: { top: -covered, transform: [{ translateY: covered }] },
});
