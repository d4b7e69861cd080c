import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { OutcomesSkeleton } from '@/markets/grid/OutcomesSkeleton';

/** A placeholder for markets that aren't available yet. `children` can explain the reason. */
export const OutcomesPlaceholder = ({ children }: PropsWithChildren) => (
  <View style={styles.column}>
    {children}
    <OutcomesSkeleton />
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, overflow: 'hidden', paddingHorizontal: 8, paddingTop: 12 },
});
