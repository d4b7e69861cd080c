import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { PeriodScore } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { limitLines, textLimit } from '@/platform/text';
import { selectEventStatistics } from '@/sports-data/events/selectors';
import { useCurrentServer } from '@/sports-data/statistics/match-statistics';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { defaultTransition } from '@/ui/theme/motion';
import { useEventField, useEventSides } from '../../pieces/event-fields';

/** Animates all style changes when the event page's header collapses or expands. */
export const collapsing = { transitionProperty: 'all', ...defaultTransition } as const;

interface CompetitorsNameProps {
  name?: string;
  collapsed: boolean;
  isActiveCurrentServe: boolean;
}

const CompetitorsName = observer(({ name, collapsed, isActiveCurrentServe }: CompetitorsNameProps) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleCompetitorsName(tokens);
  return (
    <Animated.View style={[styles.row, collapsing, { marginTop: collapsed ? 0 : 8 }]}>
      {isActiveCurrentServe && <View style={styles.serve} />}
      <Icon name="Emblem" size={16} />
      <TextComponent
        withoutContainer
        text={name}
        size="m14"
        height="s"
        weightType="semibold"
        color={tokens.Content.PermanentWhite}
        numberOfLines={1}
        textStyle={styles.name}
      />
    </Animated.View>
  );
});

interface ScoreProps {
  score?: number;
  periodScores: readonly PeriodScore[];
  collapsed: boolean;
  /** True for the second competitor's row. */
  last?: boolean;
}

/** One competitor's score in each period, and the total score. */
const Score = observer(({ score, periodScores, collapsed, last }: ScoreProps) => {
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

export const Competitors = ({ eventId, collapsed }: { eventId: number; collapsed: boolean }) => {
  const { homeCompetitors, awayCompetitors } = useEventSides(eventId);
  const server = useCurrentServer({ statistics: useEventField(eventId, 'statistics') })?.value;
  const record = useAppSelector((state) => selectEventStatistics(state, eventId));
  const hasScore = record?.homeStatistics.score !== undefined || record?.awayStatistics.score !== undefined;
  return (
    <View style={styles.block}>
      <View style={styles.names}>
        <CompetitorsName
          name={homeCompetitors[0]?.name}
          collapsed={collapsed}
          isActiveCurrentServe={server === '1'}
        />
        <CompetitorsName
          name={awayCompetitors[0]?.name}
          collapsed={collapsed}
          isActiveCurrentServe={server === '2'}
        />
      </View>
      {hasScore && (
        <Animated.View style={[styles.scores, collapsing, { marginTop: collapsed ? 0 : 8 }]}>
          <Score {...record.homeStatistics} collapsed={collapsed} />
          <Score {...record.awayStatistics} collapsed={collapsed} last />
        </Animated.View>
      )}
    </View>
  );
};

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

const getStyleCompetitorsName = makeStyleSheetFromTheme(({ Content }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  serve: {
    position: 'absolute',
    left: -16,
    width: 4,
    height: 8,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: Content.PermanentWhite,
  },
  name: { flexShrink: 1 },
}));

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 },
  names: { flexShrink: 1 },
  scores: { marginLeft: 20 },
});
