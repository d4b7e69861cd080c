import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';

const Block = observer(({ shape }: { shape: ViewStyle }) => (
  <View style={[shape, { backgroundColor: useTokenSubTheme().Surface.ShadowPrimary }]} />
));

const TabCommonSkeleton = () => <Block shape={styles.common} />;

const TabRoundSkeleton = () => (
  <View style={styles.round}>
    <Block shape={styles.circle} />
    <Block shape={styles.label} />
  </View>
);

const TabSegmentedSkeleton = () => <Block shape={styles.segmented} />;

const TabSportSkeleton = () => <Block shape={styles.sport} />;

/** The placeholder for the market tabs above a list of events. */
export const TableBetsColumnsTabsSkeleton = () => <Block shape={styles.columns} />;

export const ETabsSkeletonType = {
  COMMON: 'TabType_common_skeleton',
  ROUND: 'TabType_round_skeleton',
  SEGMENTED: 'TabType_segmented_skeleton',
  SPORT: 'TabType_sport_skeleton',
} as const;
export type ETabsSkeletonType = (typeof ETabsSkeletonType)[keyof typeof ETabsSkeletonType];

const TABS_SKELETON_CONTENT: Partial<Record<string, ComponentType>> = {
  [ETabsSkeletonType.COMMON]: TabCommonSkeleton,
  [ETabsSkeletonType.ROUND]: TabRoundSkeleton,
  [ETabsSkeletonType.SEGMENTED]: TabSegmentedSkeleton,
  [ETabsSkeletonType.SPORT]: TabSportSkeleton,
};

export const TabsSkeleton = ({ type }: { type: ETabsSkeletonType }) => {
  const Skeleton = TABS_SKELETON_CONTENT[type];
  return Skeleton && <Skeleton />;
};

const styles = StyleSheet.create({
  common: { width: 200, height: 32, borderRadius: 8 },
  round: { alignItems: 'center', gap: 4, marginRight: 12 },
  circle: { width: 52, height: 52, borderRadius: 32 },
  label: { width: 40, height: 14, borderRadius: 12 },
  segmented: { height: 32, borderRadius: 10 },
  sport: { width: 64, height: 32, borderRadius: 8 },
  columns: { height: 32, borderRadius: 8 },
});
