import { observer } from 'mobx-react-lite';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { BorderGradientVolume } from '@/ui/buttons';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

const Bar = observer(({ width, height }: { width: DimensionValue; height: number }) => (
  <View style={[getStyleHistoryBetSkeleton(useTokenSubTheme()).bar, { width, height }]} />
));

export const HistoryBetSkeleton = observer(() => {
  const themed = getStyleHistoryBetSkeleton(useTokenSubTheme());
  return (
    <View style={styles.container} aria-hidden>
      <BorderGradientVolume borderRadius={12}>
        <View style={themed.card}>
          <View style={styles.row}>
            <Bar width={102} height={20} />
            <Bar width={40} height={20} />
          </View>
          <View style={[styles.row, styles.second]}>
            <Bar width={58} height={16} />
            <Bar width={140} height={16} />
          </View>
          <View style={themed.divider} />
          <Bar width={156} height={16} />
        </View>
      </BorderGradientVolume>
    </View>
  );
});

const styles = StyleSheet.create({
  container: { paddingTop: 8, paddingHorizontal: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  second: { marginTop: 4 },
});

const getStyleHistoryBetSkeleton = makeStyleSheetFromTheme(({ Surface, Divider }) => ({
  card: { padding: 12, borderRadius: 12, backgroundColor: Surface.BgSecondary },
  bar: { borderRadius: 8, backgroundColor: Surface.ShadowPrimary },
  divider: { height: 1, marginVertical: 8, backgroundColor: Divider.Primary },
}));
