import type { ViewStyle } from 'react-native';

/** Browsers measure with transforms: the list itself begins lower, and what scrolls in it reaches out of it. */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: { marginTop: covered, overflow: 'visible' },
  scroller: { marginTop: -covered },
});
