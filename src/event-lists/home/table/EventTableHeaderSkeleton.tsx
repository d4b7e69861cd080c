import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ETabsSkeletonType, TableBetsColumnsTabsSkeleton, TabsSkeleton } from '@/ui/controls/tabs';
import { useTokenSubTheme } from '@/ui/theme';
import { MarketTabsRow } from './MarketTabsRow';

export const EventTableHeaderSkeleton = observer(() => {
  const { ShadowPrimary: backgroundColor } = useTokenSubTheme().Surface;
  return (
    <View aria-hidden style={styles.header}>
      <View style={styles.titleRow}>
        <View style={[styles.title, { backgroundColor }]} />
        <View style={[styles.link, { backgroundColor }]} />
      </View>
      <View style={styles.sports}>
        {Array.from({ length: 6 }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all equal
          <TabsSkeleton key={index} type={ETabsSkeletonType.SPORT} />
        ))}
      </View>
      <MarketTabsRow>
        <View style={styles.markets}>
          <TableBetsColumnsTabsSkeleton />
        </View>
      </MarketTabsRow>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { marginTop: 12 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 12,
  },
  title: { width: 120, height: 28, borderRadius: 8 },
  link: { width: 46, height: 16, borderRadius: 4 },
  sports: { flexDirection: 'row', gap: 6, marginVertical: 12, marginLeft: 12, overflow: 'hidden' },
  markets: { flex: 1 },
});
