import { StyleSheet, View } from 'react-native';
import { hideFromReaders } from '../hide-from-readers';
import type { BeneathProps } from './types';

/** What dialogs lie over. Phones don't know which view is one: screen readers would go on reading what it covers. */
export const Beneath = ({ isCovered, children }: BeneathProps) => (
  <View {...hideFromReaders(isCovered)} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
