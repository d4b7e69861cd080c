import { RefreshControl } from 'react-native';
import type { PullToRefreshProps } from './types';

/** For a scroll view's `refreshControl`. */
export const PullToRefresh = ({ isRefreshing, color, ground, ...props }: PullToRefreshProps) => (
  <RefreshControl
    {...props}
    refreshing={isRefreshing}
    tintColor={color}
    colors={[color]}
    progressBackgroundColor={ground}
  />
);
