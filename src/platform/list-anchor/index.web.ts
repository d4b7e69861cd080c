import type { ViewStyle } from 'react-native';

/**
 * Like on phones, shifts the edge below which the list keeps its first row in place, without moving anything on the
 * screen. Uses margins, because browsers include transforms in measurements.
 */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: { marginTop: covered, overflow: 'visible' },
  scroller: { marginTop: -covered },
});
