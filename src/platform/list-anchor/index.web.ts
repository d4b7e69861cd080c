import type { ViewStyle } from 'react-native';

/**
 * Returns styles for a `FlashList` whose upper part is covered by a header of the height `covered`. When rows above are
 * added or removed, the first row below the header then stays in place. Uses margins, because the styles for phones
 * don't have this effect in browsers.
 */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: { marginTop: covered, overflow: 'visible' },
  scroller: { marginTop: -covered },
});
