import type { ViewStyle } from 'react-native';

/**
 * Returns styles for a `FlashList` whose upper part is covered, and for its scrolling content. When rows change, the
 * list keeps the first row below its top edge in place. These styles shift that edge down by `covered` without moving
 * anything on the screen, because phones ignore transforms when the list measures its edge.
 */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: {},
  scroller: { top: -covered, transform: [{ translateY: covered }] },
});
