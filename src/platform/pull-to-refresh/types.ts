import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * The props of a scroll view's `refreshControl`. The scroll view sets `style` and `children` itself. In browsers and on
 * Android, `children` is the scroll view.
 */
export interface PullToRefreshProps extends PropsWithChildren<{ style?: StyleProp<ViewStyle> }> {
  isRefreshing: boolean;
  onRefresh: () => void;
  color: string;
  ground: string;
}
