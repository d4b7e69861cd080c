import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ESportsCodes } from '@/api/sports-codes';
import {
  DEFAULT_STATISTIC_BOTTOM_SPACING,
  EXPANDED_HEIGHT,
  MATCH_PHASE_HEIGHT,
  MATCH_PHASE_MARGIN_BOTTOM,
} from '../../collapse/constants';
import { foldLayout } from '../../collapse/fold';
import { useTransitionContext } from '../../collapse/transition';
import { Comment } from '../../pieces/Comment';
import type { PageEvent } from '../../pieces/page-event';
import { useRenderScoresByPeriod, useRenderTennisGameScore } from '../../pieces/scores';
import { useEventField } from '../../pieces/useEventField';
import { useEventSides } from '../../pieces/useEventSides';
import { useEventSport } from '../../pieces/useEventSport';
import { type FoldingSizes, useFoldingStyle } from '../../pieces/useFoldingStyle';
import { useMeasuredHeight } from '../../pieces/useMeasuredHeight';
import { useStatisticsRecord } from '../../pieces/useStatisticsRecord';
import { CompetitorInfo } from './CompetitorInfo';
import { MatchServer } from './MatchServer';
import { MatchPhaseTitles, ScoreByPeriods } from './ScoreByPeriods';
import { TennisGameScore } from './TennisGameScore';

/** The betting server sends this number of points for an advantage in tennis. */
const ADVANTAGE = 50;

const lines: FoldingSizes = { height: [68, 52] };

/** The score of a sport that is played in sets: one row for each competitor, one column for each set. */
export const EventStatisticTable = ({ event: { id } }: { event: PageEvent }) => {
  const { homeCompetitors, awayCompetitors } = useEventSides(id);
  const record = useStatisticsRecord(id);
  const [home, away] = useRenderScoresByPeriod(record).scoresByPeriods;
  const gameScore = useRenderTennisGameScore(record);
  const isTennis = useEventSport(id)?.code === ESportsCodes.TENNIS;
  const comments = useEventField(id, 'comments');

  const { transition } = useTransitionContext();
  const comment = useMeasuredHeight();
  // Show the column titles before the statistics have loaded, too. If they appeared later, they would move the odds
  // below.
  const hasTitles = !record || home.length > 0;
  const missingHeight = hasTitles ? 0 : MATCH_PHASE_HEIGHT + MATCH_PHASE_MARGIN_BOTTOM;
  const table = useAnimatedStyle(() => {
    if (comment.height.value === undefined) return {};
    const openHeight = EXPANDED_HEIGHT.table - missingHeight + comment.height.value;
    return { height: foldLayout(transition.value, openHeight, 'table') + DEFAULT_STATISTIC_BOTTOM_SPACING };
  });
  return (
    <Animated.View style={[styles.table, table]}>
      <View style={styles.inner}>
        {hasTitles && <MatchPhaseTitles length={home.length} />}
        <Animated.View style={[styles.lines, useFoldingStyle(lines)]}>
          <View style={styles.competitors}>
            <CompetitorInfo competitors={homeCompetitors} />
            <CompetitorInfo competitors={awayCompetitors} />
          </View>
          <MatchServer server={record?.commonStatistics?.currentServer ?? 0} />
          {gameScore.every((points) => typeof points === 'number') && (
            <TennisGameScore
              score={gameScore.map((points) => (isTennis && points === ADVANTAGE ? 'A' : points))}
            />
          )}
          {home.length > 0 && <ScoreByPeriods home={home} away={away} />}
        </Animated.View>
      </View>
      <View onLayout={comment.onLayout}>
        {!!comments?.length && (
          <View style={styles.comment}>
            <Comment comment={comments.join(', ')} />
          </View>
        )}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  table: { marginTop: 12, paddingBottom: DEFAULT_STATISTIC_BOTTOM_SPACING, overflow: 'hidden' },
  inner: { marginHorizontal: 12 },
  lines: { flexDirection: 'row', gap: 4 },
  competitors: { flex: 1, gap: 4 },
  comment: { paddingTop: 8 },
});
