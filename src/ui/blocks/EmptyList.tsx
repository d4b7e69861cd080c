import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { FullScreenLoader } from '@/ui/loaders';
import { FailedComponent } from './FailedComponent';
import { NoDataComponent } from './NoDataComponent';

interface EmptyListProps extends ComponentProps<typeof NoDataComponent> {
  /** True while the first response for the list hasn't arrived yet. */
  isAwaited: boolean;
  /**
   * True if the last request for the list failed. While `isAwaited` is true, a failure message then replaces the
   * loader.
   */
  hasFailed: boolean;
}

/** Fills a list without items: loader, failure message, or the message that there is nothing to show. */
export const EmptyList = ({ isAwaited, hasFailed, ...nothing }: EmptyListProps) => {
  if (!isAwaited) return <NoDataComponent {...nothing} />;
  return hasFailed ? <FailedComponent /> : <FullScreenLoader style={styles.clear} />;
};

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
