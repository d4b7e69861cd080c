import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import {
  COMPACT_CARD_HEIGHT,
  HIGH_ODDS_ROW_HEIGHT,
  ODDS_ROW_HEIGHT,
  ODDS_SPACE,
  RIGHT_BLOCK_WIDTH,
  useIsNarrow,
} from '../cards/card-layout';

const Block = observer(({ shape }: { shape: ViewStyle }) => (
  <View style={[shape, getStyleEventListSkeleton(useTokenSubTheme()).block]} />
));

const Odds = () => [1, 2, 3].map((index) => <Block key={index} shape={styles.odd} />);

const CompactCard = () => (
  <>
    <View style={styles.info}>
      <Block shape={{ ...styles.line, width: 96 }} />
      <Block shape={{ ...styles.line, width: 73 }} />
      <Block shape={{ ...styles.line, width: 32, height: 12 }} />
    </View>
    <View style={[styles.odds, styles.oddsAside]}>
      <Odds />
    </View>
  </>
);

const Team = ({ width }: { width: number }) => (
  <View style={styles.team}>
    <Block shape={{ ...styles.line, width }} />
    <Block shape={{ ...styles.line, width: 16 }} />
  </View>
);

const LiveCard = ({ isNarrow }: { isNarrow: boolean }) => (
  <>
    <View style={styles.liveInfo}>
      <Team width={86} />
      <Team width={129} />
      <Block shape={{ ...styles.line, width: 120, marginTop: 4 }} />
    </View>
    <View style={[styles.odds, styles.oddsBelow, isNarrow && styles.highOdds]}>
      <Odds />
    </View>
  </>
);

interface EventListSkeletonProps {
  /** The number of events below each title. For example, [1, 2] means a title with one event and a title with two. */
  template: readonly number[];
  isLive?: boolean;
}

export const EventListSkeleton = observer(({ template, isLive = false }: EventListSkeletonProps) => {
  const { card } = getStyleEventListSkeleton(useTokenSubTheme());
  const isNarrow = useIsNarrow();
  const areOddsBelow = isLive || isNarrow;
  return (
    <View style={styles.list} aria-hidden>
      {template.flatMap((amountItems, group) => [
        // biome-ignore lint/suspicious/noArrayIndexKey: placeholders never change their order
        <Block key={group} shape={styles.title} />,
        ...Array.from({ length: amountItems }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: placeholders never change their order
          <View key={`${group}-${index}`} style={[card, !areOddsBelow && styles.compactCard]}>
            {areOddsBelow ? <LiveCard isNarrow={isNarrow} /> : <CompactCard />}
          </View>
        )),
      ])}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { gap: 4, paddingTop: 4, paddingBottom: 16 },
  title: { width: 102, height: 12, marginTop: 10, marginBottom: 2, marginLeft: 12, borderRadius: 8 },
  line: { height: 16, borderRadius: 4 },

  compactCard: { flexDirection: 'row', height: COMPACT_CARD_HEIGHT },
  info: { flex: 1, gap: 4, paddingTop: 10, paddingLeft: 12 },
  liveInfo: { gap: 6, paddingTop: 14, paddingHorizontal: 12 },
  team: { flexDirection: 'row', justifyContent: 'space-between' },

  odds: { flexDirection: 'row', gap: ODDS_SPACE, margin: ODDS_SPACE },
  oddsAside: { width: RIGHT_BLOCK_WIDTH - 2 * ODDS_SPACE },
  oddsBelow: { height: ODDS_ROW_HEIGHT, marginTop: 8 },
  highOdds: { height: HIGH_ODDS_ROW_HEIGHT },
  odd: { flex: 1, borderRadius: 8 },
});

const getStyleEventListSkeleton = makeStyleSheetFromTheme(({ Surface }) => ({
  card: { marginHorizontal: 12, borderRadius: 12, backgroundColor: Surface.BgSecondary },
  block: { backgroundColor: Surface.ShadowPrimary },
}));
