import type { ViewStyle } from 'react-native';

/**
 * Returns styles with the same effect as on phones: when rows change, the list keeps the first row below its covered
 * part in place. Uses margins, because browsers include transforms in measurements.
 */
export const anchorBelow = (covered: number): { list: ViewStyle; scroller: ViewStyle } => ({
  list: { marginTop: covered, overflow: 'visible' },
  scroller: { marginTop: -covered },
});
