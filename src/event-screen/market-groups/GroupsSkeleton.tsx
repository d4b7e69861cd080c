import { StyleSheet } from 'react-native';
import { SkeletonBlock, SkeletonMask } from '@/ui/loaders';

const WIDTHS = [40, 56, 64, 104, 96];

/** Reserves room for the market groups, so that the markets don't move when the groups appear. */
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
