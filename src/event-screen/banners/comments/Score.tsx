import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { PeriodScore } from '@/api/models/events';
import { limitLines, textLimit } from '@/platform/text';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { collapsing } from './collapsing';

interface ScoreProps {
  score?: number;
  periodScores: readonly PeriodScore[];
  collapsed: boolean;
  /** True for the second competitor's row. */
  last?: boolean;
}

/** One competitor's score in each period, and the total score. */
export const Score = observer(({ score, periodScores, collapsed, last }: ScoreProps) => {
  const styles = getStyleScore(useTokenSubTheme());
  const box = [
    styles.box,
    collapsing,
    { marginLeft: collapsed ? 4 : 8, marginTop: last && !collapsed ? 6 : 2 },
  ];
  const text = [styles.text, collapsing, limitLines(collapsed ? styles.smallText : styles.largeText)];
  return (
    <View style={styles.row}>
      <Animated.View style={[box, styles.periods]}>
        {periodScores.map((period, index) => (
          <View key={period.periodNumber} style={[styles.period, index > 0 && styles.divided]}>
            <Animated.Text
              {...textLimit}
              style={[text, index === periodScores.length - 1 ? styles.current : styles.past]}
            >
              {period.score}
            </Animated.Text>
          </View>
        ))}
      </Animated.View>
      <Animated.View style={[box, styles.total]}>
        <Animated.Text {...textLimit} style={[text, styles.totalText]}>
          {score}
        </Animated.Text>
      </Animated.View>
    </View>
  );
});

const getStyleScore = makeStyleSheetFromTheme(({ Surface, Content, Divider }) => ({
  row: { flexDirection: 'row' },
  box: { height: 24, minWidth: 18, justifyContent: 'center', borderRadius: 4 },
  periods: { flexGrow: 1, flexDirection: 'row', backgroundColor: Surface.TransparentSecondary },
  period: { minWidth: 18, justifyContent: 'center' },
  divided: { borderLeftWidth: 1, borderColor: Divider.TransparentPrimary },
  total: { backgroundColor: Surface.PermanentWhite },
  text: { textAlign: 'center', paddingHorizontal: 2 },
  largeText: { fontSize: fonts.size.m, lineHeight: 20, fontWeight: fonts.weight.semiBold },
  smallText: { fontSize: fonts.size.s, lineHeight: 16, fontWeight: fonts.weight.normal },
  current: { color: Content.PermanentWhite },
  past: { color: Content.TransparentSecondary },
  totalText: { color: Content.PermanentBlack },
}));
