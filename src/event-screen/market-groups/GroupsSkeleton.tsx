import { StyleSheet } from 'react-native';
import { SkeletonBlock, SkeletonMask } from '@/ui/loaders';

const WIDTHS = [40, 56, 64, 104, 96];

/**
 * A placeholder for the row of market groups, such as "Goals" and "Halves". Without it, the markets below would move
 * when the row appears.
 */
export const GroupsSkeleton = () => (
  <SkeletonMask style={styles.row}>
    {WIDTHS.map((width) => (
      <SkeletonBlock key={width} style={[styles.chip, { width }]} />
    ))}
  </SkeletonMask>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, overflow: 'hidden' },
  chip: { height: 28, borderRadius: 8 },
});
