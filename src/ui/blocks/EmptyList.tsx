import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { FullScreenLoader } from '@/ui/loaders';
import { FailedComponent } from './FailedComponent';
import { NoDataComponent } from './NoDataComponent';

interface EmptyListProps extends ComponentProps<typeof NoDataComponent> {
  /** Nobody knows yet whether it is empty. */
  isAwaited: boolean;
  /** And the last request for it failed. */
  hasFailed: boolean;
}

/** Says why a list has no items. */
export const EmptyList = ({ isAwaited, hasFailed, ...nothing }: EmptyListProps) => {
  if (!isAwaited) return <NoDataComponent {...nothing} />;
  return hasFailed ? <FailedComponent /> : <FullScreenLoader style={styles.clear} />;
};

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
