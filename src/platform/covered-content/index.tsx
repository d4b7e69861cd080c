import { StyleSheet, View } from 'react-native';
import { hideFromScreenReaders } from '../hide-from-readers';
import type { CoveredContentProps } from './types';

/**
 * Contains everything that dialogs can cover. While covered, the content is hidden from screen readers, because phones
 * would continue to read it.
 */
export const CoveredContent = ({ isCovered, children }: CoveredContentProps) => (
  <View {...hideFromScreenReaders(isCovered)} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
