import { RefreshControl } from 'react-native';
import type { PullToRefreshProps } from './types';

/** Pass this as the `refreshControl` of a scroll view. */
export const PullToRefresh = ({ isRefreshing, color, ground, ...props }: PullToRefreshProps) => (
  <RefreshControl
    {...props}
    refreshing={isRefreshing}
    tintColor={color}
    colors={[color]}
    progressBackgroundColor={ground}
  />
);
