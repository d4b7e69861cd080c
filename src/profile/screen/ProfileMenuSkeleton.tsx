import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonBlock, SkeletonMask } from '@/ui/loaders';

const CarouselSkeleton = () => (
  <View style={styles.slides}>
    <SkeletonBlock style={styles.slide} />
    <SkeletonBlock style={styles.slide} />
    <SkeletonBlock style={styles.slide} />
  </View>
);

const HelperCard = () => (
  <View style={styles.helperCard}>
    <SkeletonBlock style={styles.circle} />
    <SkeletonBlock style={styles.shortBar} />
  </View>
);

const HelperBlocksSkeleton = () => (
  <View style={styles.row}>
    <HelperCard />
    <HelperCard />
  </View>
);

const BalanceShape = () => (
  <View style={styles.card}>
    <SkeletonBlock style={styles.shortBar} />
    <SkeletonBlock style={styles.amount} />
    <SkeletonBlock style={styles.bar} />
    <View style={styles.row}>
      <SkeletonBlock style={styles.button} />
      <SkeletonBlock style={styles.button} />
    </View>
  </View>
);

const SettingsSkeleton = () => (
  <View style={styles.card}>
    <SkeletonBlock style={styles.shortBar} />
    <SkeletonBlock style={styles.bar} />
    <SkeletonBlock style={styles.divider} />
    <SkeletonBlock style={styles.bar} />
    <SkeletonBlock style={styles.divider} />
    <SkeletonBlock style={styles.bar} />
  </View>
);

export const BalanceSkeleton = () => (
  <SkeletonMask style={styles.balance}>
    <BalanceShape />
  </SkeletonMask>
);

/**
 * A placeholder for the menu while the user's data is loading. Until then, the app doesn't know whether to show the
 * menu for users or the one for guests.
 */
export const ProfileMenuSkeleton = memo(() => (
  <SkeletonMask style={styles.menu}>
    <CarouselSkeleton />
    <HelperBlocksSkeleton />
    <BalanceShape />
    <SettingsSkeleton />
    <SettingsSkeleton />
  </SkeletonMask>
));

const styles = StyleSheet.create({
  menu: { gap: 24, paddingVertical: 12, overflow: 'hidden' },
  balance: { paddingVertical: 16 },
  slides: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  slide: { flexShrink: 0, width: '88%', height: 60, borderRadius: 12 },
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  helperCard: { flex: 1, alignItems: 'center', gap: 8 },
  circle: { width: 32, height: 32, borderRadius: 16 },
  card: { gap: 12 },
  shortBar: { width: 120, height: 16, borderRadius: 8, marginHorizontal: 16 },
  amount: { width: 200, height: 32, borderRadius: 8, marginHorizontal: 16 },
  bar: { height: 16, borderRadius: 8, marginHorizontal: 16 },
  divider: { height: 1, marginHorizontal: 16 },
  button: { flex: 1, height: 52, borderRadius: 12 },
});
