import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The scroll view passes `style` and itself as `children`. */
export interface PullToRefreshProps extends PropsWithChildren<{ style?: StyleProp<ViewStyle> }> {
  isRefreshing: boolean;
  onRefresh: () => void;
  color: string;
  ground: string;
}
