import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The scroll view around which it stands gives it its style and itself. */
export interface PullToRefreshProps extends PropsWithChildren<{ style?: StyleProp<ViewStyle> }> {
  isRefreshing: boolean;
  onRefresh: () => void;
  color: string;
  ground: string;
}
