import type { ViewStyle } from 'react-native';

/**
 * Styles for a `FlashList` whose upper part is covered, and for what scrolls in it. When its rows change, the list
 * holds the first one below its own top edge in place. With these it holds the first one below `covered`, and all is
 * drawn where it was: the list finds its edge by measuring, which phones do without transforms.
 */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: {},
  scroller: { top: -covered, transform: [{ translateY: covered }] },
});
