import type { ViewStyle } from 'react-native';

/**
 * Returns the same styles for browsers. Browsers include transforms in measurements, so the list itself starts lower,
 * and its content extends above it.
 */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: { marginTop: covered, overflow: 'visible' },
  scroller: { marginTop: -covered },
});
