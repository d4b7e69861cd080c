import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * The props of a scroll view's `refreshControl`. In browsers and on Android, the scroll view is drawn inside this
 * control, and sets `style` and `children` itself.
 */
export interface PullToRefreshProps extends PropsWithChildren<{ style?: StyleProp<ViewStyle> }> {
  isRefreshing: boolean;
  onRefresh: () => void;
  color: string;
  ground: string;
}
