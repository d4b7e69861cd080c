import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The buttons at the right end of a navigation bar. */
export const NavigationRightBlock = ({
  leftButton,
  rightButton,
}: {
  leftButton?: ReactNode;
  rightButton?: ReactNode;
}) => (
  <View style={styles.row}>
    {leftButton}
    {rightButton}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 'auto' },
});
