import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface EndlessMotionProps extends PropsWithChildren {
  property: 'rotate' | 'translateX';
  /** The value of the property at the beginning of each cycle. */
  from: string | number;
  to: string | number;
  /** The duration of a cycle in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
}
